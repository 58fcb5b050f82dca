import { FTouchableOpacity } from '../button/FTouchableOpacity';
import { type PressHandler } from '../button/types';
import { ChevronLeft } from '../icons/arrows';
import { Color } from '../theme/color';

export interface BackButtonProps {
  onBackClick?: PressHandler;
  iconSize?: number;
  iconColor?: string;
  iconTestID?: string;
}

/**
 * The touch area is larger than the button, because a thumb often misses a button in the corner of
 * the screen.
 */
const hitSlop = { top: 20, bottom: 20, right: 20, left: 50 };

export function BackButton({ onBackClick, iconSize, iconColor, iconTestID }: BackButtonProps) {
  const size = iconSize || 24;
  return (
    <FTouchableOpacity
      testID="stackHeader"
      accessibilityRole="button"
      accessibilityLabel="Go back"
      hitSlop={hitSlop}
      onPress={onBackClick}
    >
      <ChevronLeft
        width={size}
        height={size}
        stroke={iconColor || Color.WHITE}
        testID={iconTestID}
      />
    </FTouchableOpacity>
  );
}
