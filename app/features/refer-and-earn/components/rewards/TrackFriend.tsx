/*
 * Configures TrackedList for friends: it supplies the title, the rows, the placeholder and the
 * limits of size, and hands on `levelId` and `close`. The placeholder imitates a title and five
 * rows of three bars.
 */
import { Block } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LoadingBand } from '#/core/components';
import { DP, Strings } from '#/core/constants';
import { type ReferralLevel } from '../../types';
import { TrackedList } from './TrackedList';
import { TrackFriendListItem } from './TrackFriendListItem';

interface TrackFriendProps {
  /** If undefined, friends of all levels are shown. */
  levelId?: ReferralLevel['levelId'];
  close: () => void;
}

/** The friends whom the guest has invited, with the progress of each. */
export function TrackFriend({ levelId, close }: TrackFriendProps) {
  // An inset of 0 must also fall back to DP._24 below, which is why `||` is used there and not
  // `??`. An inset of 34 is kept as it is.
  const { bottom } = useSafeAreaInsets();
  return (
    <TrackedList
      list="friends"
      levelId={levelId}
      title={Strings.REFER_AND_EARN_SCREEN.TRACK_FRIEND_TITLE}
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
  // The widths also serve as keys, so no two of them may be equal.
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
