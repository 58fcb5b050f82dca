import { Block } from '@tarvilo/ui-kit';
import { StyleSheet } from 'react-native';
import { LoadingBand } from '#/core/components';
import { Color, DP } from '#/core/constants';

export function RoomsLoading() {
  return (
    <LoadingBand style={styles.rooms}>
      <Block height={260} color={Color.GREY_EE} />
      <Block height={260} color={Color.GREY_EE} />
    </LoadingBand>
  );
}

const styles = StyleSheet.create({
  rooms: { gap: DP._16, marginTop: DP._8, padding: DP._16, backgroundColor: Color.WHITE },
});
