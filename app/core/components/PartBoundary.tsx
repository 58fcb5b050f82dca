import { Button, FText } from '@tarvilo/ui-kit';
import { type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { ERROR_MESSAGE } from '#/lib/texts/errorMessages';
import { DP } from '#/lib/theme/dp';
import { ErrorBoundary } from './ErrorBoundary';

interface PartBoundaryProps extends PropsWithChildren {
  /**
   * The record that the content shows. If the content has failed, it is rendered again when this
   * record changes.
   */
  of?: unknown;
}

/**
 * Wrap a section of a page or the content of a sheet in this component. If the section throws while
 * rendering, the rest of the page keeps working.
 */
export function PartBoundary({ of, children }: PartBoundaryProps) {
  return (
    <ErrorBoundary
      of={of}
      renderFailure={(tryAgain) => (
        <View style={styles.failure}>
          <FText role="alert" style={styles.text}>
            {ERROR_MESSAGE.SOMETHING_WENT_WRONG}
          </FText>
          <Button textFont="medium" onPress={tryAgain} style={styles.button}>
            {ERROR_MESSAGE.BTN_TRY_AGAIN}
          </Button>
        </View>
      )}
    >
      {children}
    </ErrorBoundary>
  );
}

const styles = StyleSheet.create({
  failure: { alignItems: 'center', gap: DP._16, padding: DP._24 },
  text: { fontSize: DP._14, textAlign: 'center' },
  button: { paddingHorizontal: DP._32 },
});
