/*
 * Draws the free cancellation label as an outlined `Pill` with fixed text and colours, so callers
 * control only its style and whether it is greyed out.
 */
import { memo } from 'react';
import { type StyleProp, type ViewStyle } from 'react-native';
import { Pill } from '../../corporate/Pill';
import { Strings } from '../../strings/corporate';
import { Color } from '../../theme/color';

interface FreeCancellationTagProps {
  style?: StyleProp<ViewStyle>;
  greyedOut?: boolean;
}

/**
 * `memo` compares props by identity, so a `style` object created anew in each render makes the tag
 * render again.
 */
export const FreeCancellationTag = memo(function FreeCancellationTag({
  style,
  greyedOut,
}: FreeCancellationTagProps) {
  return (
    <Pill
      text={Strings.freeCancellation}
      color={Color.ROMANCE}
      fill="transparent"
      border={Color.ROMANCE_WITH_40_OPACITY}
      greyedOut={greyedOut}
      style={style}
      testID="freeCancellation_Tag"
    />
  );
});
