import { Button, FText } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { reload } from '#/lib/services/reload';
import { ERROR_MESSAGE } from '#/lib/texts/errorMessages';
import { DP } from '#/lib/theme/dp';

/**
 * Replaces a component whose script could not be loaded. The guest may be offline, or a new release
 * may have replaced the script. The app does not reload by itself, because the guest could lose
 * what they have typed.
 */
export function MissingPart() {
  return (
    <View style={styles.place}>
      <FText role="status" style={styles.text}>
        {ERROR_MESSAGE.PART_MISSING}
      </FText>
      {reload && (
        <Button textFont="medium" onPress={reload} style={styles.button}>
          {ERROR_MESSAGE.BTN_RELOAD}
        </Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center', gap: DP._16, padding: DP._24 },
  text: { fontSize: DP._14, textAlign: 'center' },
  button: { paddingHorizontal: DP._32 },
});
