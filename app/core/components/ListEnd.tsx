import { Button, FText } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { ERROR_MESSAGE } from '#/lib/texts/errorMessages';
import { DP } from '#/lib/theme/dp';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { LoadingSpinner } from './LoadingSpinner';

interface ListEndProps {
  /** The next page is on its way. */
  isLoading: boolean;
  /** Asks for it again. Given after a failure only. */
  tryAgain?: () => void;
}

/**
 * Stands below a list that comes page by page, as long as there is more. It never changes its height:
 * a list whose end moves asks for the next page, which after a failure would go on for ever.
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

/** Sends again what the page, or the part of that name, could not load beside what it shows. */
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
