import { View } from 'react-native';
import { Color } from '../theme/color';

/** A dot between two short texts on one line. */
export function Dot({
  color = Color.LIGHT_BLUEY_GREY,
  size = 4,
}: {
  color?: string;
  size?: number;
}) {
  return (
    <View style={{ width: size, height: size, borderRadius: size / 2, backgroundColor: color }} />
  );
}
