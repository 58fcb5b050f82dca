import { ScrollView, type ViewStyle } from 'react-native';
import { type FormScrollProps } from './FormScroll.types';

/** Safari only keeps the text cursor visible. The field's label and error need more space. */
const AROUND_CARET = 48;

/** Browsers keep the focused control visible themselves, but must know which part is covered. */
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
