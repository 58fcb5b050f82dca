import { ScrollView, type ViewStyle } from 'react-native';
import { type FormScrollProps } from './FormScroll.types';

/**
 * Safari scrolls only until the text cursor is visible. This extra space also shows the label and
 * the error of the field.
 */
const AROUND_CARET = 48;

/**
 * Browsers scroll to the focused control themselves. `scrollPaddingBottom` tells them how much of
 * the page the footer covers.
 */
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
