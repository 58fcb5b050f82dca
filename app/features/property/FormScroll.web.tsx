import { ScrollView, type ViewStyle } from 'react-native';
import { type FormScrollProps } from './FormScroll.types';

/** Safari only looks after the caret. The label of its field and what is said below it need more. */
const AROUND_CARET = 48;

/** Browsers keep the control with the focus in sight by themselves, once they know what is. */
export function FormScroll({ covered, ...rest }: FormScrollProps) {
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      style={
        {
          scrollPaddingTop: AROUND_CARET,
          scrollPaddingBottom: covered + AROUND_CARET,
        } as ViewStyle
      }
      contentContainerStyle={{ paddingBottom: covered }}
      {...rest}
    />
  );
}
