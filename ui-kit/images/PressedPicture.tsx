import { FTouchableOpacity } from '../button/FTouchableOpacity';
import { type PressedPictureProps } from './types';

export function PressedPicture({ label, onPress, children }: PressedPictureProps) {
  return (
    <FTouchableOpacity
      onPress={onPress}
      accessibilityRole="image"
      accessibilityLabel={label}
      // The Tab key stops once at the whole `PictureStrip`, not at each picture.
      focusable={false}
    >
      {children}
    </FTouchableOpacity>
  );
}
