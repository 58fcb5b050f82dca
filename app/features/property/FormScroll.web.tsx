import { ScrollView, type ViewStyle } from 'react-native';
import { type FormScrollProps } from './FormScroll.types';

/** Browsers keep the control with the focus in sight by themselves, once they know what is. */
export function FormScroll({ covered, ...rest }: FormScrollProps) {
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      style={{ scrollPaddingBottom: covered } as ViewStyle}
      contentContainerStyle={{ paddingBottom: covered }}
      {...rest}
    />
  );
}
