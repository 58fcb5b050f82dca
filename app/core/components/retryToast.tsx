import { type Action } from '@reduxjs/toolkit';
import { Toast } from '@tarvilo/base';
import { FText, FTouchableOpacity } from '@tarvilo/ui-kit';
import { useEffect, useSyncExternalStore } from 'react';
import { StyleSheet } from 'react-native';
import { ERROR_MESSAGE } from '#/lib/texts/errorMessages';
import { Color } from '#/lib/theme/color';
import { useAppSelector } from '#/state/store/hooks';
import { store } from '#/state/store/storeRef';
import { getKeyOnShow, navigationRef } from '../navigation/navigationRef';

interface TryAgainProps {
  route: string;
  failedAction: Action;
  /** The key of the page that the toast belongs to. */
  page?: string;
}

/**
 * The toast's "Try again" button. It hides the toast when the guest leaves the page. It also hides
 * the toast when the action has been sent again, because a press would then cancel the running
 * request.
 */
function TryAgain({ route, failedAction, page }: TryAgainProps) {
  const isOnShow = useSyncExternalStore(followPages, () => getKeyOnShow() === page);
  const isDue = useAppSelector(({ appReducer }) => appReducer.failedLoads[route] === failedAction);
  useEffect(() => {
    if (!isDue || !isOnShow) Toast.hide();
  }, [isDue, isOnShow]);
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

const followPages = (listener: () => void) => navigationRef.addListener('state', listener);

/**
 * Shows a toast when a request of a page has failed, while the page keeps its content. The toast's
 * button sends `failedAction` again.
 */
export function showRetryToast(
  route: string,
  failedAction: Action,
  message = ERROR_MESSAGE.FAILED_TO_LOAD_MORE_RESULTS,
) {
  const page = getKeyOnShow();
  const button = () => <TryAgain route={route} failedAction={failedAction} page={page} />;
  Toast.show(message, true, 10_000, button);
}

const styles = StyleSheet.create({ label: { color: Color.WHITE } });
