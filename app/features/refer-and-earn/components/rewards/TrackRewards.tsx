/*
 * Configures TrackedList for rewards and draws its rows and placeholder. A row has the value and a
 * picture in a box of fixed width, and beside it the content with up to three small lines for the
 * date, the coupon code and the expiry. The list is not limited to a level, as no `levelId` is
 * passed.
 */
import { date, DateFormat } from '@tarvilo/base';
import { Block, FImage, FText } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { LoadingBand } from '#/core/components';
import { Color, DP, Strings } from '#/core/constants';
import { type ReferralReward } from '../../types';
import { TrackedList } from './TrackedList';

const texts = Strings.REFER_AND_EARN_SCREEN;

/** The rewards that the guest has received for inviting friends. */
export function TrackRewards({ close }: { close: () => void }) {
  return (
    <TrackedList
      list="rewards"
      title={texts.TRACK_REWARDS_TITLE}
      close={close}
      renderRow={(reward) => <TrackRewardListItem data={reward} />}
      loader={
        <LoadingBand style={styles.loader}>
          <Block height={DP._15} />
          {Array.from({ length: 8 }, (_, row) => (
            <Bars key={row} />
          ))}
        </LoadingBand>
      }
      spaceBelow={DP._60}
      maxHeight={DP.match_height * 0.65}
    />
  );
}

function TrackRewardListItem({ data }: { data: ReferralReward }) {
  const { value, image, content, rewardDate, code, expiryDate } = data;
  // The small lines are independent of each other: a reward with a date and a code but no expiry
  // shows two of them. An empty string counts as missing.
  return (
    <View style={styles.row}>
      <View style={styles.value}>
        <FText weight={700} numberOfLines={1} style={styles.valueText}>
          {value}
        </FText>
        <FImage source={{ uri: image }} width={DP._18} height={DP._18} />
      </View>
      <View style={styles.texts}>
        <FText numberOfLines={1}>{content}</FText>
        {!!rewardDate && <FText style={styles.small}>{formatDay(rewardDate)}</FText>}
        {!!code && <FText style={styles.small}>{texts.COUPON_CODE(code)}</FText>}
        {!!expiryDate && (
          <FText style={styles.small}>{texts.VALID_TILL_DATE(formatDay(expiryDate))}</FText>
        )}
      </View>
    </View>
  );
}

/**
 * Expects a day in `API_FORMAT` and does not check for a missing one, so callers test it first. It
 * can stand below the component that uses it, because it is called only while rendering, after the
 * module has loaded.
 */
const formatDay = (day: string) =>
  date(day, DateFormat.API_FORMAT).format(DateFormat.STANDARD_FORMAT);

function Bars() {
  return (
    <View style={styles.bars}>
      <Block width={91} height={DP._40} />
      <View style={styles.texts}>
        <Block height={DP._15} />
        <Block height={DP._15} />
      </View>
    </View>
  );
}

/**
 * The width of `value` is repeated in `Bars`, and both must change together for the placeholder to
 * match the rows. `valueText` may shrink, so a long value is cut off and the picture keeps its
 * place in the box.
 */
const styles = StyleSheet.create({
  loader: { gap: DP._10, paddingVertical: DP._16 },
  row: {
    minHeight: 54,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DP._12,
    padding: DP._6,
    borderWidth: 1,
    borderRadius: DP._4,
    borderColor: Color.GREY_E8,
  },
  value: {
    width: 91,
    minHeight: DP._40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: DP._4,
    paddingHorizontal: DP._4,
    borderRadius: DP._4,
    backgroundColor: Color.LIGHT_BLUE,
  },
  valueText: { flexShrink: 1, fontSize: DP._15 },
  texts: { flex: 1, gap: DP._4 },
  small: { fontSize: DP._12, color: Color.GREY_75 },
  bars: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: DP._12 },
});
