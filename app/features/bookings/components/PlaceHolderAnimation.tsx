import { Block } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { LoadingBand } from '#/core/components';
import { Color, DP } from '#/core/constants';

/** A placeholder for the list of trips, shown while its first page loads. */
export function PlaceHolderAnimation() {
  return (
    <View accessibilityRole="progressbar" accessibilityLabel="Loading" style={styles.page}>
      <LoadingBand>
        {Array.from({ length: 9 }, (_, index) => (
          <ItemPlaceholder key={index} />
        ))}
      </LoadingBand>
    </View>
  );
}

function ItemPlaceholder() {
  return (
    <View style={styles.tile}>
      <Block width={DP._45} height={DP._45} radius={DP._4} color={Color.GREY_EE} />
      <View style={styles.bars}>
        <Block width={DP._200} height={DP._16} color={Color.GREY_EE} />
        <Block width={DP._190} height={DP._12} color={Color.GREY_EE} />
        <View style={styles.row}>
          <Block width={DP._60} height={DP._12} color={Color.GREY_EE} />
          <Block width={DP._60} height={DP._12} color={Color.GREY_EE} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: Color.WHITE },
  tile: { flexDirection: 'row', gap: DP._12, padding: DP._16 },
  bars: { gap: DP._6 },
  row: { flexDirection: 'row', gap: DP._16 },
});
