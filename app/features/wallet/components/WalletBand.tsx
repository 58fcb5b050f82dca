/*
 * Draws a gradient from left to right with the wallet picture, a header with a back button and, if
 * known, the linked account. `WalletHeader` uses it above the balance, and `WalletScreen` uses a
 * lower one without an account above an error.
 */
import { ConsumerComps, FImage, FText } from '@tarvilo/ui-kit';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { Color, DP, ImageConst, Strings } from '#/core/constants';
import { NavigationService } from '#/core/navigation';

interface WalletBandProps {
  /**
   * 168 if left out.
   */
  height?: number;
  /** Phone number of the guest who owns the credits. */
  account?: string;
}

/** The coloured band at the top of the wallet. */
export function WalletBand({ height = 168, account }: WalletBandProps) {
  // The picture comes before the header, so the title and the back button are drawn over it.
  return (
    <LinearGradient
      colors={[Color.DEEP_INDIGO, Color.SAPPHIRE_BLUE]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={[styles.band, { height }]}
    >
      <FImage
        source={ImageConst.walletIconWhite()}
        width={DP._120}
        height={DP._120}
        style={styles.picture}
      />
      <ConsumerComps.StackHeader
        title={Strings.WALLET_SCREEN.YOUR_WALLET}
        onBackClick={NavigationService.goBack}
        containerStyle={styles.header}
      />
      {!!account && (
        <FText style={styles.account}>{Strings.WALLET_SCREEN.LINKED_TO(account)}</FText>
      )}
    </LinearGradient>
  );
}

/**
 * `overflow` cuts off what is taller than the band, such as the picture in a low one. The header
 * is transparent to let the gradient and the picture show through.
 */
const styles = StyleSheet.create({
  band: { overflow: 'hidden' },
  picture: { position: 'absolute', top: 0, right: 0 },
  header: { backgroundColor: Color.TRANSPARENT },
  // Below the title.
  account: { marginTop: -DP._10, marginLeft: DP._56, fontSize: DP._12, color: Color.WHITE },
});
