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
 * The toast's "Try again" button. Hides the toast when the guest leaves the page or the same action
 * has been sent again: pressing the button then would cancel the running request.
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
 * Tells the guest that a request of this page has failed. The page keeps its content, and the
 * button sends the action again.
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
