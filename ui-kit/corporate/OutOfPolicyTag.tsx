/*
 * Hands the fixed out-of-policy text to `Pill`, which draws the box. `greyedOut` acts twice: it
 * picks the fill here and is passed on for the text.
 */
import { memo } from 'react';
import { type StyleProp, type ViewStyle } from 'react-native';
import { Strings } from '../strings/corporate';
import { Color } from '../theme/color';
import { Pill } from './Pill';

interface OutOfPolicyTagProps {
  style?: StyleProp<ViewStyle>;
  greyedOut?: boolean;
}

/**
 * A `style` object created inline is a new prop on each render of the caller, so `memo` then skips
 * nothing.
 */
export const OutOfPolicyTag = memo(function OutOfPolicyTag({
  style,
  greyedOut,
}: OutOfPolicyTagProps) {
  return (
    <Pill
      text={Strings.outOfPolicy}
      color={Color.PASTEL_RED}
      fill={greyedOut ? Color.LIGHT_RED : Color.PEARL_RED}
      greyedOut={greyedOut}
      style={style}
      testID="oopTag"
    />
  );
});
