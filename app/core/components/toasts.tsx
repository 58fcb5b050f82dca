/*
 * Shows a toast with a button that repeats a failed action. The action travels from
 * `showPageFailure` through the button to the store, which gets the same action object again.
 */
import { Toast } from '@tarvilo/base';
import { FText, FTouchableOpacity } from '@tarvilo/ui-kit';
import { type Action } from '@reduxjs/toolkit';
import { StyleSheet } from 'react-native';
import { store } from '#/state/store/storeRef';
import { ERROR_MESSAGE } from '#/lib/texts/errorMessages';
import { Color } from '#/lib/theme/color';

function TryAgain({ failedAction }: { failedAction: Action }) {
  function tryAgain() {
    // The toast is hidden before the dispatch, so that a new toast shown during the dispatch is
    // not hidden along with the old one.
    Toast.hide();
    store.dispatch(failedAction);
  }
  return (
    <FTouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.6}
      hitSlop={16}
      onPress={tryAgain}
    >
      <FText weight={500} style={styles.label}>
        {ERROR_MESSAGE.BTN_TRY_AGAIN}
      </FText>
    </FTouchableOpacity>
  );
}

/** Tells that a list could not go on. What it holds stays, and the button asks for the page again. */
export function showPageFailure(
  failedAction: Action,
  message = ERROR_MESSAGE.FAILED_TO_LOAD_MORE_RESULTS,
) {
  const button = () => <TryAgain failedAction={failedAction} />;
  Toast.show(message, true, 10_000, button);
}

const styles = StyleSheet.create({ label: { color: Color.WHITE } });
