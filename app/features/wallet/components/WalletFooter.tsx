/*
 * Ends the wallet with two centred texts, the second smaller and grey. `WalletScreen` shows it
 * only once no further page is left.
 */
import { FText } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { Color, DP, Strings } from '#/core/constants';

export function WalletFooter() {
  return (
    <View style={styles.footer}>
      <FText style={styles.text}>{Strings.WALLET_SCREEN.FOOTER_PRIMARY_TEXT}</FText>
      <FText style={[styles.text, styles.small]}>
        {Strings.WALLET_SCREEN.FOOTER_SECONDARY_TEXT}
      </FText>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { gap: DP._4, margin: DP._32 },
  text: { textAlign: 'center' },
  small: { fontSize: DP._12, color: Color.GREY_75 },
});
