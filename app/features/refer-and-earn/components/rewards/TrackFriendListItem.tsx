/*
 * Draws one invited friend with a summary, a progress bar and, if the data allows it, a button
 * that sends a reminder. `ProgressStages` drives both the bar and the labels under it: each stage
 * names a flag in the data, and the flags that are set decide the checks and the length of the
 * bar. The row keeps no state, so sending a reminder changes it only if new data comes in.
 */
import { FImage, FText, FTouchableOpacity } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { Color, DP, ImageConst, Strings } from '#/core/constants';
import { useAppDispatch } from '#/state/store/hooks';
import { ProgressStages } from '../../constants';
import { remindFriend } from '../../slice';
import { type ReferralActivity } from '../../types';

export function TrackFriendListItem({ data }: { data: ReferralActivity }) {
  const dispatch = useAppDispatch();
  const { referralId, name, summary, isReminderEnabled } = data;
  // Keeps the order of `ProgressStages`, which must run from the first stage to the last, because
  // the bar takes its width from the last entry here. If only the first two flags are set, there
  // are two checks and the bar is as wide as the second stage says.
  const passed = ProgressStages.filter(({ flag }) => data[flag]);
  // With no stage reached the bar has a width of 0% and is hidden from screen readers, as its
  // label would be empty. Otherwise `accessible` makes it one element, read as the names of the
  // stages reached.
  return (
    <View style={styles.box}>
      <View style={styles.head}>
        <FImage source={ImageConst.userActive()} width={DP._35} height={DP._35} />
        <View style={styles.texts}>
          <FText weight={700} numberOfLines={1}>
            {name}
          </FText>
          <FText style={styles.small}>{summary}</FText>
        </View>
        {isReminderEnabled && (
          <FTouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={`Remind ${name}`}
            hitSlop={12}
            onPress={() => dispatch(remindFriend({ referralId }))}
          >
            <FText weight={700} style={styles.remind}>
              {Strings.REFER_AND_EARN_SCREEN.REMIND}
            </FText>
          </FTouchableOpacity>
        )}
      </View>
      <View
        accessible
        aria-hidden={passed.length === 0}
        accessibilityRole="image"
        accessibilityLabel={passed.map(({ stage }) => stage).join(', ')}
        style={styles.track}
      >
        <View style={[styles.fill, { width: passed.at(-1)?.width ?? '0%' }]}>
          {passed.map(({ stage }) => (
            <FImage
              key={stage}
              source={ImageConst.blueCheckIcon()}
              width={DP._13}
              height={DP._13}
            />
          ))}
        </View>
      </View>
      {/* The bar above tells screen readers which of these stages the friend has reached. */}
      <View aria-hidden style={styles.labels}>
        {ProgressStages.map(({ stage }) => (
          <FText key={stage} style={styles.label}>
            {stage}
          </FText>
        ))}
      </View>
    </View>
  );
}

/**
 * The checks are taller than the bar, so hiding the overflow of `track` or `fill` would cut them.
 * A single check sits at the start of `fill`, and two sit at its ends.
 */
const styles = StyleSheet.create({
  box: {
    minHeight: 115,
    justifyContent: 'space-between',
    gap: DP._8,
    padding: DP._12,
    borderWidth: 1,
    borderRadius: DP._4,
    borderColor: Color.GREY_E8,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: DP._12 },
  texts: { flex: 1, gap: DP._2 },
  small: { fontSize: DP._12, color: Color.GREY_75 },
  remind: { fontSize: DP._12, color: Color.DODGER_BLUE },
  track: { height: DP._8, borderRadius: DP._4, backgroundColor: Color.GREY_E8 },
  fill: {
    height: DP._8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderRadius: DP._4,
    backgroundColor: Color.BLUE_AF,
  },
  labels: { flexDirection: 'row', justifyContent: 'space-between' },
  label: { fontSize: DP._10, color: Color.GREY_75 },
});
