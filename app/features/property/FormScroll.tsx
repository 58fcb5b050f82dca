import { platformName } from '@tarvilo/base';
import { KeyboardAwareScrollView, KeyboardProvider } from 'react-native-keyboard-controller';
import { type FormScrollProps } from './FormScroll.types';

/** The bar of suggestions over the keyboard and the label above the field need this much. */
const EXTRA_HEIGHT = platformName === 'ios' ? 10 : 130;

/** Scrolls the field with the focus out from under the keyboard. */
export function FormScroll({ ref, covered, ...rest }: FormScrollProps) {
  return (
    <KeyboardProvider>
      <KeyboardAwareScrollView
        ref={ref as never}
        bottomOffset={EXTRA_HEIGHT}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        contentContainerStyle={{ paddingBottom: covered }}
        {...rest}
      />
    </KeyboardProvider>
  );
}
