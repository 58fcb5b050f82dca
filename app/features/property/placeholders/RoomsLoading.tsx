import { Block, Shimmer } from '@tarvilo/ui-kit';
import { StyleSheet } from 'react-native';
import { Color, DP } from '#/core/constants';
import { sweep } from './sweep';

/** Keeps the place of the rooms. */
export function RoomsLoading() {
  return (
    <Shimmer {...sweep} style={styles.rooms}>
      <Block height={260} color={Color.GREY_EE} />
      <Block height={260} color={Color.GREY_EE} />
    </Shimmer>
  );
}

const styles = StyleSheet.create({
  rooms: { gap: DP._16, marginTop: DP._8, padding: DP._16, backgroundColor: Color.WHITE },
});
