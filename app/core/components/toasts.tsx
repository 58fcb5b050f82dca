import { Toast } from '@tarvilo/base';
import { FText, FTouchableOpacity } from '@tarvilo/ui-kit';
import { type Action } from '@reduxjs/toolkit';
import { type Animated, StyleSheet } from 'react-native';
import { store } from '#/state/store/storeRef';
import { ERROR_MESSAGE } from '#/lib/texts/errorMessages';
import { Color } from '#/lib/theme/color';

/**
 * The button of a toast that tells of a further page that could not be loaded. Without the action
 * that failed it sends the one that was kept last.
 */
export function tryAgainErrorToast(failedAction?: Action) {
  return (
    <FTouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.6}
      hitSlop={16}
      onPress={() => tryAgain(failedAction)}
    >
      <FText weight={500} style={styles.label}>
        {ERROR_MESSAGE.BTN_TRY_AGAIN}
      </FText>
    </FTouchableOpacity>
  );
}

function tryAgain(failedAction?: Action) {
  Toast.hide();
  const action = failedAction ?? store.getState().appReducer.retryAbleAction;
  if (action) store.dispatch(action);
  else Toast.show(ERROR_MESSAGE.TRY_AGAIN, true);
}

/** Such a toast rises further than others, to lie clear of the tab bar. */
export const toastTransitionConfig = (progress: Animated.Value) => ({
  opacity: progress,
  transform: [
    { translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [100, -50] }) },
  ],
});

/** Tells that a list could not go on. What it holds stays, and the button asks for the page again. */
export function showPageFailure(
  failedAction: Action,
  message = ERROR_MESSAGE.FAILED_TO_LOAD_MORE_RESULTS,
) {
  const button = () => tryAgainErrorToast(failedAction);
  Toast.show(message, true, 10_000, button, toastTransitionConfig);
}

const styles = StyleSheet.create({ label: { color: Color.WHITE } });
