/*
 * Draws one transaction as a row with a date badge, its texts and an amount whose colour depends
 * on the status. After the row comes a separator or, at the position given with the banners, the
 * banner list. That way the banners sit between transactions without being an item of the list
 * data.
 */
import { date, DateFormat } from '@tarvilo/base';
import { FText } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { Color, DP, Strings } from '#/core/constants';
import { TransactionStatus, type WalletBanners, type WalletTransaction } from '../types';
import { BannerList } from './BannerList';

const { CREDIT, DEBIT, EXPIRED, UPCOMING } = TransactionStatus;

/**
 * A status without an entry gives `undefined`, which leaves the amount in the default text colour.
 */
const amountColors: Record<string, string | undefined> = {
  [CREDIT]: Color.DARK_SEAFOAM,
  [DEBIT]: Color.GREY_62,
  [UPCOMING]: Color.GREY_C0,
  [EXPIRED]: Color.GREY_C0,
};

interface TransactionInfoProps {
  item: WalletTransaction;
  /**
   * Counted from 0, unlike `banners.position`.
   */
  index: number;
  banners: WalletBanners;
}

export function TransactionInfo({ item, index, banners }: TransactionInfoProps) {
  const { title, text, status, amount, subTitle, expiryMsg } = item;
  // The position counts from 1: with position 3, the banners follow the row with index 2. With
  // position 0, or one beyond the loaded rows, no row matches.
  const hasBanners = banners.position === index + 1 && banners.list.length > 0;
  // The amount is compared with `undefined`, so that 0 is still shown. `!!` turns an empty text
  // into `false`, which React skips; the bare empty string would become a child of a `View`, where
  // React Native expects no text. The first argument of `AMOUNT` is true for credits that were
  // received or are upcoming.
  return (
    <>
      {/* `collapsable={false}` makes screen readers on phones read row by row. */}
      <View collapsable={false} style={styles.row}>
        <DateBadge day={item.date} />
        <View style={styles.texts}>
          <View style={styles.line}>
            <FText style={styles.title}>{title}</FText>
            {status === EXPIRED && (
              <FText style={styles.expired}>{Strings.WALLET_SCREEN.EXPIRED}</FText>
            )}
            <FText weight={700} style={[styles.amount, { color: amountColors[status] }]}>
              {amount !== undefined &&
                Strings.WALLET_SCREEN.AMOUNT(status === CREDIT || status === UPCOMING, amount)}
            </FText>
          </View>
          {!!text && <FText style={styles.small}>{text}</FText>}
          {!!subTitle && <FText style={styles.small}>{subTitle}</FText>}
          {!!expiryMsg && <FText style={styles.small}>{expiryMsg}</FText>}
        </View>
      </View>
      {hasBanners ? <BannerList banners={banners} /> : <View style={styles.separator} />}
    </>
  );
}

/**
 * Month, day and year are three texts for the eye, but one element with the full date as its label
 * for a screen reader. Without a day, the badge is not made a single element.
 */
function DateBadge({ day }: { day?: string }) {
  // Pass null if there is no day, because `date(undefined)` would mean today.
  const parsed = date(day ?? null);
  return (
    // Without `accessible`, screen readers on phones would mix up the three texts.
    <View
      accessible={!!day}
      accessibilityLabel={parsed.format(DateFormat.STANDARD_FORMAT)}
      style={styles.badge}
    >
      <FText style={styles.badgeText}>{parsed.format(DateFormat.MONTH)}</FText>
      <FText weight={700}>{parsed.format(DateFormat.DATE)}</FText>
      <FText style={styles.badgeText}>{parsed.format(DateFormat.LONG_YEAR)}</FText>
    </View>
  );
}

/**
 * `alignSelf` keeps the badge from stretching to the height of a row with many texts. The title
 * takes the free width and so pushes the amount to the right. The suffix `1a` adds an opacity of
 * about 10% (26 of 255) and works only if the colour is written with six hex digits.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: DP._12, padding: DP._16 },
  badge: {
    width: DP._42,
    alignItems: 'center',
    alignSelf: 'flex-start',
    paddingVertical: DP._4,
    borderRadius: DP._4,
    backgroundColor: Color.GREY_F3,
  },
  badgeText: { fontSize: DP._10, color: Color.GREY_75 },
  texts: { flex: 1, gap: DP._4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: DP._8 },
  title: { flex: 1, fontSize: DP._14 },
  small: { fontSize: DP._12, color: Color.GREY_75 },
  expired: {
    paddingHorizontal: DP._6,
    paddingVertical: DP._2,
    borderRadius: DP._4,
    fontSize: DP._10,
    color: Color.REDDISH,
    backgroundColor: `${Color.REDDISH}1a`,
  },
  amount: { minWidth: DP._48, textAlign: 'right', fontSize: DP._14 },
  separator: { height: 1, marginHorizontal: DP._16, backgroundColor: Color.GREY_9 },
});
