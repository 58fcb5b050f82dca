import { ScrollView, type ViewStyle } from 'react-native';
import { type FormScrollProps } from './FormScroll.types';

/** A field is of no use without the label above it. */
const LABEL_HEIGHT = 32;

/** Browsers keep the control with the focus in sight by themselves, once they know what is. */
export function FormScroll({ covered, ...rest }: FormScrollProps) {
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      style={{ scrollPaddingTop: LABEL_HEIGHT, scrollPaddingBottom: covered } as ViewStyle}
      contentContainerStyle={{ paddingBottom: covered }}
      {...rest}
    />
  );
}
