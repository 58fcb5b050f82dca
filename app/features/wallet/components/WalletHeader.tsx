/*
 * Draws the part of the wallet above the transactions: the band with the account, a card with the
 * balance, and a heading with a refresh button. It keeps no state; `WalletScreen` passes in the
 * values and does the reloading through `onRefresh`.
 */
import { FImage, FText, FTouchableOpacity, Glyph } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { Color, DP, ImageConst, Strings } from '#/core/constants';
import { cardPlace } from './cardPlace';
import { WalletBand } from './WalletBand';

const texts = Strings.WALLET_SCREEN;

interface WalletHeaderProps {
  /**
   * Without a value there is no card at all, whereas a balance of 0 is shown.
   */
  totalPoints?: number;
  /**
   * If it is missing, the band leaves out the line about the linked account.
   */
  phoneNumberWithCountryCode?: string;
  onRefresh: () => void;
  /**
   * Hides the refresh button together with the heading, as both are in the same row.
   */
  hideRecentTransaction: boolean;
}

export function WalletHeader({
  totalPoints,
  phoneNumberWithCountryCode,
  onRefresh,
  hideRecentTransaction,
}: WalletHeaderProps) {
  return (
    <View>
      <WalletBand account={phoneNumberWithCountryCode} />
      {totalPoints !== undefined && (
        <View style={[cardPlace, styles.card]}>
          <FImage source={ImageConst.tarvCreditsBalance()} width={DP._56} height={DP._48} />
          <View>
            <FText weight={700} style={styles.balance}>
              {texts.POINTS(totalPoints)}
            </FText>
            <FText style={styles.credits}>{texts.TARV_CREDITS}</FText>
          </View>
        </View>
      )}
      {!hideRecentTransaction && (
        <View style={styles.row}>
          <FText role="heading" weight={700} style={styles.heading}>
            {texts.RECENT_TRANSACTIONS}
          </FText>
          <FTouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="Refresh"
            hitSlop={DP._12}
            onPress={onRefresh}
          >
            <Glyph name="autorenew" size={DP._24} color={Color.GREY_75} style={styles.turned} />
          </FTouchableOpacity>
        </View>
      )}
    </View>
  );
}

/**
 * The top margin of `row` equals that of `belowBalance` in `WalletScreen`, which follows the card
 * when there are no transactions, so change the two together. `turned` rotates just the glyph by a
 * quarter turn, not the area that can be pressed.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DP._16,
    paddingHorizontal: DP._16,
    backgroundColor: Color.WHITE,
    boxShadow: `0 2px 8px ${Color.GREY_97_SHADOW}`,
  },
  balance: { fontSize: DP._28 },
  credits: { fontSize: DP._14, color: Color.GREY_75 },
  row: {
    marginTop: DP._60,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: DP._16,
  },
  heading: { fontSize: DP._16 },
  turned: { transform: [{ rotate: '90deg' }] },
});
