import { platformName } from '@tarvilo/base';
import { KeyboardAwareScrollView, KeyboardProvider } from 'react-native-keyboard-controller';
import { type FormScrollProps } from './FormScroll.types';

/** Space for the bar of suggestions above the keyboard, and for the label above the field. */
const EXTRA_HEIGHT = platformName === 'ios' ? 10 : 130;

/** A scroll view that keeps the focused field above the keyboard. */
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
