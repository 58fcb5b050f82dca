/*
 * Draws a row of tiles with numbers and one bottom sheet that they share. A press goes from a tile
 * to `show`, which stores the type and then opens the sheet or shows a toast. The stored type
 * picks the list in the sheet, and that list receives `close` so that it can dismiss the sheet
 * around it.
 */
import { Toast } from '@tarvilo/base';
import { FImage, FText, FTouchableOpacity, Glyph } from '@tarvilo/ui-kit';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FBottomSheet, type SheetHandle } from '#/core/components';
import { Color, DP } from '#/core/constants';
import { trackers, type TrackerType } from '../../constants';
import { type UserSummary } from '../../types';
import { TrackFriend } from './TrackFriend';
import { TrackRewards } from './TrackRewards';

/**
 * Counts friends, credits and rewards. Pressing a number opens the list of these friends, credits
 * or rewards.
 */
export function ProgressTrackers({ signUps = 0, points = 0, rewards = 0 }: UserSummary) {
  const sheet = useRef<SheetHandle>(null);
  const close = () => sheet.current?.dismiss();
  const [shown, setShown] = useState<TrackerType>('FRIENDS');

  function show(type: TrackerType, value: number) {
    // Stored before the sheet is presented, so that it opens with the list that belongs to the
    // pressed tile.
    setShown(type);
    // With 3 friends the sheet opens; with 0 there is nothing to list, so the toast shows the
    // `none` text of that tracker.
    if (value > 0) sheet.current?.present();
    else Toast.show(trackers[type].none);
  }

  // Called as a plain function and not used as a component. A component defined here would be a
  // new type on each render, and React would remount the tiles.
  const tile = (type: TrackerType, value: number) => (
    <ProgressTracker type={type} progressValue={value} onPress={() => show(type, value)} />
  );
  // Friends and credits are shown even at 0, but the tile for rewards is left out then, and the
  // other two share the row equally. Credits and rewards both open TrackRewards.
  return (
    <View style={styles.row}>
      {tile('FRIENDS', signUps)}
      {tile('TARV_CREDITS', points)}
      {rewards !== 0 && tile('REWARDS', rewards)}
      <FBottomSheet ref={sheet}>
        {shown === 'FRIENDS' ? <TrackFriend close={close} /> : <TrackRewards close={close} />}
      </FBottomSheet>
    </View>
  );
}

interface ProgressTrackerProps {
  type: TrackerType;
  progressValue: number;
  onPress: () => void;
}

function ProgressTracker({ type, progressValue, onPress }: ProgressTrackerProps) {
  const { icon, label } = trackers[type];
  return (
    <FTouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.6}
      onPress={onPress}
      style={styles.tile}
    >
      <FImage source={icon()} width={DP._60} height={DP._60} style={styles.picture} />
      <FText weight={700} style={styles.value}>
        {progressValue}
      </FText>
      <View style={styles.foot}>
        <FText style={styles.label}>{label}</FText>
        <Glyph name="chevron-right" size={DP._24} color={Color.GREY_75} />
      </View>
    </FTouchableOpacity>
  );
}

/**
 * `picture` is moved past the top right corner of the tile, and `overflow` cuts off what sticks
 * out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: DP._10 },
  tile: {
    flex: 1,
    height: DP._110,
    justifyContent: 'flex-end',
    gap: DP._4,
    paddingLeft: DP._10,
    paddingBottom: DP._8,
    overflow: 'hidden',
    borderRadius: DP._8,
    backgroundColor: Color.WHITE,
    boxShadow: `0 1px 4px ${Color.GREY_97_SHADOW}`,
  },
  picture: { position: 'absolute', top: -DP._15, right: -DP._15 },
  value: { fontSize: DP._18 },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  label: { width: DP._70, fontSize: DP._10, color: Color.GREY_75 },
});
