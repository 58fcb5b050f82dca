import { Switch, type StyleProp, type ViewStyle } from 'react-native';
import { Color } from '../theme/color';

interface FSwitchProps {
  value?: boolean;
  onChange?: (value: boolean) => void;
  /** What the switch turns on, for screen readers. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}

const colors = {
  trackColor: { false: Color.SILVER, true: Color.DODGER_BLUE },
  thumbColor: Color.WHITE,
  // iOS shrinks the track of a switch that is off, and shows this behind it.
  ios_backgroundColor: Color.SILVER,
  // The browser's switch takes the thumb of the two states apart.
  activeThumbColor: Color.WHITE,
};

export function FSwitch({ value = false, onChange, ...rest }: FSwitchProps) {
  return <Switch {...colors} value={value} onValueChange={onChange} {...rest} />;
}
