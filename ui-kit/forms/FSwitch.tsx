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
  // On iOS the track of a switch that is off shrinks and shows this colour behind it.
  ios_backgroundColor: Color.SILVER,
  // In browsers the thumb of a switch that is on is green by default.
  activeThumbColor: Color.WHITE,
};

export function FSwitch({ value = false, onChange, ...rest }: FSwitchProps) {
  return <Switch {...colors} value={value} onValueChange={onChange} {...rest} />;
}
