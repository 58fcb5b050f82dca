import { Switch, type StyleProp, type ViewStyle } from 'react-native';
import { Color } from '../theme/color';

interface FSwitchProps {
  value?: boolean;
  onChange?: (value: boolean) => void;
  /** Name of the setting, for screen readers. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}

const colors = {
  trackColor: { false: Color.SILVER, true: Color.DODGER_BLUE },
  thumbColor: Color.WHITE,
  // On iOS this is the background of the switch. It is visible while the switch is off.
  ios_backgroundColor: Color.SILVER,
  // Without this colour the thumb is green in browsers while the switch is on.
  activeThumbColor: Color.WHITE,
};

export function FSwitch({ value = false, onChange, ...rest }: FSwitchProps) {
  return <Switch {...colors} value={value} onValueChange={onChange} {...rest} />;
}
