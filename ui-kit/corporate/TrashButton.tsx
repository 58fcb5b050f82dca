/*
 * Draws a round touchable with an icon in it, both scaled from `size`. What happens on a press
 * comes from the caller through the remaining props.
 */
import { type ComponentProps } from 'react';
import { StyleSheet, type ColorValue } from 'react-native';
import { FTouchableOpacity } from '../button/FTouchableOpacity';
import { Trash } from '../icons/actions';
import { Strings } from '../strings/corporate';
import { Color } from '../theme/color';
import { joinWords } from '../utils/words';

/**
 * These props are spread last, so a caller's `accessibilityLabel` replaces the one built from
 * `entry`. `style` is taken out first and merged instead.
 */
interface TrashButtonProps extends ComponentProps<typeof FTouchableOpacity> {
  /** Name of the entry that the button removes, for screen readers. */
  entry?: string | null;
  /** Diameter of the circle. */
  size?: number;
  fill?: ColorValue;
  /**
   * Colour of a 1 px border, which lies inside the diameter. Without it there is no border.
   */
  ring?: ColorValue;
}

/** Removes one entry from a list. */
export function TrashButton({
  entry,
  size = 24,
  fill = Color.WHITE,
  ring,
  style,
  ...rest
}: TrashButtonProps) {
  // A size of 24 gives a radius of 12 and an icon of 14, rounded from 14.4.
  const circle = { width: size, height: size, borderRadius: size / 2, backgroundColor: fill };
  return (
    <FTouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={joinWords([Strings.remove, entry], ': ')}
      style={[styles.circle, circle, ring ? { borderWidth: 1, borderColor: ring } : null, style]}
      {...rest}
    >
      <Trash width={Math.round(size * 0.6)} height={Math.round(size * 0.6)} />
    </FTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center' },
});
