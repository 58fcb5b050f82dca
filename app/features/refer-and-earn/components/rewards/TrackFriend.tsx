import { Block } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LoadingBand, useTryAgain } from '#/core/components';
import { DP, Strings } from '#/core/constants';
import { useAppDispatch, useAppSelector } from '#/state/store/hooks';
import { getFriendTrackingData, resetFriendTrackingData } from '../../slice';
import { type ReferralLevel } from '../../types';
import { TrackedList } from './TrackedList';
import { TrackFriendListItem } from './TrackFriendListItem';

interface TrackFriendProps {
  /** Without a level, friends of all levels. */
  levelId?: ReferralLevel['levelId'];
  close: () => void;
}

/** The friends whom the guest has invited, and how far each has come. */
export function TrackFriend({ levelId, close }: TrackFriendProps) {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const { data, totalCount, isLoading, error } = useAppSelector(
    ({ referAndEarnReducer }) => referAndEarnReducer.trackFriends,
  );
  return (
    <TrackedList
      key={levelId}
      title={Strings.REFER_AND_EARN_SCREEN.TRACK_FRIEND_TITLE}
      rows={data}
      totalCount={totalCount}
      isLoading={isLoading}
      hasFailed={error}
      tryAgain={useTryAgain(getFriendTrackingData.type)}
      load={(isRefresh) => dispatch(getFriendTrackingData({ levelId, isRefresh }))}
      reset={() => dispatch(resetFriendTrackingData())}
      close={close}
      renderRow={(friend) => <TrackFriendListItem data={friend} />}
      loader={
        <LoadingBand style={styles.loader}>
          <View style={styles.title}>
            <Block height={DP._12} />
          </View>
          {[0, 1, 2, 3, 4].map((row) => (
            <Bars key={row} />
          ))}
        </LoadingBand>
      }
      spaceBelow={bottom || DP._24}
      maxHeight={DP.match_height * 0.6}
    />
  );
}

function Bars() {
  return (
    <View style={styles.row}>
      {[100, 240, 190].map((width) => (
        <Block key={width} width={width} height={DP._12} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  loader: { gap: DP._10 },
  title: { height: DP._40, justifyContent: 'center' },
  row: { height: DP._100, justifyContent: 'center', gap: DP._8 },
});
