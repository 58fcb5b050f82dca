import { Button, FText } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { reload } from '#/lib/services/reload';
import { ERROR_MESSAGE } from '#/lib/texts/errorMessages';
import { DP } from '#/lib/theme/dp';

/**
 * In the place of what could not be fetched: the connection may be lost, or a new release may have
 * taken the scripts of this one away. Only the guest knows whether a reload would cost them anything.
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
