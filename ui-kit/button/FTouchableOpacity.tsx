import { type ComponentProps } from 'react';
import { TouchableOpacity } from 'react-native';

/** A pressable area. It dims under the finger only where the caller asks for it. */
export function FTouchableOpacity(props: ComponentProps<typeof TouchableOpacity>) {
  return <TouchableOpacity activeOpacity={1} {...props} />;
}
