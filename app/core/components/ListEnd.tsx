import { Button, FText } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { ERROR_MESSAGE } from '#/lib/texts/errorMessages';
import { DP } from '#/lib/theme/dp';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { LoadingSpinner } from './LoadingSpinner';

interface ListEndProps {
  /** The next page is loading. */
  isLoading: boolean;
  /** Requests the next page again. It is set only if the last request for that page has failed. */
  tryAgain?: () => void;
}

/**
 * Shown below the last row while the list has more pages. The list requests the next page whenever
 * its end moves. The height is fixed, because otherwise an error message would move the end and
 * cause endless requests.
 */
export const ListEnd = ({ isLoading, tryAgain }: ListEndProps) => (
  <View style={styles.end}>
    {isLoading ? (
      <LoadingSpinner />
    ) : (
      tryAgain && (
        <>
          <FText style={styles.text}>{ERROR_MESSAGE.FAILED_TO_LOAD_MORE_RESULTS}</FText>
          <Button textFont="medium" onPress={tryAgain} style={styles.button}>
            {ERROR_MESSAGE.BTN_TRY_AGAIN}
          </Button>
        </>
      )
    )}
  </View>
);

/**
 * Returns a function that repeats the last failed request of this route, or undefined if none has
 * failed.
 */
export function useTryAgain(route: string) {
  const dispatch = useAppDispatch();
  const failedAction = useAppSelector(({ appReducer }) => appReducer.failedLoads[route]);
  return failedAction && (() => void dispatch(failedAction));
}

const styles = StyleSheet.create({
  end: { height: DP._100, alignItems: 'center', justifyContent: 'center', gap: DP._8 },
  text: { fontSize: DP._14, textAlign: 'center' },
  button: { paddingVertical: DP._8, paddingHorizontal: DP._32 },
});
