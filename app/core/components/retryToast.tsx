import { type Action } from '@reduxjs/toolkit';
import { Toast } from '@tarvilo/base';
import { FText, FTouchableOpacity } from '@tarvilo/ui-kit';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { ERROR_MESSAGE } from '#/lib/texts/errorMessages';
import { Color } from '#/lib/theme/color';
import { offerRetry } from '#/state/app/slice';
import { useAppSelector } from '#/state/store/hooks';
import { store } from '#/state/store/storeRef';

/** Takes its toast away once the same is asked for again: sent after that, it would cut that off. */
function TryAgain({ failedAction }: { failedAction: Action }) {
  const isDue = useAppSelector(({ appReducer }) => appReducer.retry === failedAction);
  useEffect(() => {
    if (!isDue) Toast.hide();
  }, [isDue]);
  return (
    <FTouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.6}
      hitSlop={16}
      onPress={() => store.dispatch(failedAction)}
    >
      <FText weight={500} style={styles.label}>
        {ERROR_MESSAGE.BTN_TRY_AGAIN}
      </FText>
    </FTouchableOpacity>
  );
}

/** Tells that a page could not go on. What it holds stays, and the button sends the action again. */
export function showRetryToast(
  failedAction: Action,
  message = ERROR_MESSAGE.FAILED_TO_LOAD_MORE_RESULTS,
) {
  store.dispatch(offerRetry(failedAction));
  const button = () => <TryAgain failedAction={failedAction} />;
  Toast.show(message, true, 10_000, button);
}

const styles = StyleSheet.create({ label: { color: Color.WHITE } });
