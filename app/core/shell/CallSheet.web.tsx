import { Button, FText } from '@tarvilo/ui-kit';
import { useState, useSyncExternalStore } from 'react';
import { StyleSheet } from 'react-native';
import { stringLiterals } from '#/lib/texts/stringLiterals';
import { DP } from '#/lib/theme/dp';
import { numberToCall } from '#/lib/utils/openDialScreen.web';
import { AppModal } from '../components/AppModal';
import { CopyCode } from '../components/CopyCode';
import { BottomPanel } from '../components/ModalSheet';

const { read, subscribe, clear } = numberToCall;

/**
 * Shows the number that the guest wants to call. The guest can copy the number, or call it if the
 * browser can make calls.
 */
export function CallSheet() {
  const wanted = useSyncExternalStore(subscribe, read, read);
  // Keep showing the number while the sheet fades out.
  const [number, setNumber] = useState(wanted);
  if (wanted && wanted !== number) setNumber(wanted);
  return (
    <AppModal transparent animationType="fade" visible={wanted !== ''} onRequestClose={clear}>
      <BottomPanel onPressBeside={clear} style={styles.panel}>
        <FText role="heading" weight={700} style={styles.title}>
          {stringLiterals.CALL_US}
        </FText>
        <CopyCode code={number} />
        <Button textFont="medium" onPress={() => window.location.assign(`tel:${number}`)}>
          {stringLiterals.CALL}
        </Button>
      </BottomPanel>
    </AppModal>
  );
}

const styles = StyleSheet.create({
  panel: { gap: DP._16, paddingHorizontal: DP._16 },
  title: { fontSize: DP._16 },
});
