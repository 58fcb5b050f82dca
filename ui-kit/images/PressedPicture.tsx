import { FTouchableOpacity } from '../button/FTouchableOpacity';
import { type PressedPictureProps } from './types';

export function PressedPicture({ label, onPress, children }: PressedPictureProps) {
  return (
    <FTouchableOpacity
      onPress={onPress}
      accessibilityRole="image"
      accessibilityLabel={label}
      // The strip around it is one stop for the keyboard, however many pictures it holds.
      focusable={false}
    >
      {children}
    </FTouchableOpacity>
  );
}
