import { Block } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { LoadingBand } from '#/core/components';
import { Color, DP, Utils } from '#/core/constants';

const width = DP.match_width;
const GREY = Color.GREY_EA;

export const NearbyHotelsLoading = () => [0, 1, 2].map((card) => <HotelCardLoading key={card} />);

function HotelCardLoading() {
  return (
    <LoadingBand style={styles.card}>
      <Block height={146} color={GREY} style={styles.picture} />
      <View style={styles.divider} />
      <View style={styles.details}>
        <Block width={width / 2} height={18} color={GREY} />
        <Block width={width / 1.8} height={18} color={GREY} style={styles.address} />
        <View style={styles.row}>
          <View style={styles.features}>
            {[3, 3.8, 3].map((part, index) => (
              <Block key={index} width={width / part} height={18} color={GREY} />
            ))}
          </View>
          <View style={styles.prices}>
            <Block width={width / 4.5} height={26} color={GREY} />
            <Block width={width / 3.5} height={18} color={GREY} />
          </View>
        </View>
      </View>
    </LoadingBand>
  );
}

const styles = StyleSheet.create({
  card: {
    ...Utils.shadowObj,
    marginTop: DP._16,
    marginHorizontal: DP._8,
    borderRadius: DP._4,
    backgroundColor: Color.WHITE,
  },
  picture: { borderRadius: 0, borderTopLeftRadius: DP._4, borderTopRightRadius: DP._4 },
  divider: {
    position: 'absolute',
    right: width / 3.5,
    width: DP._2,
    height: 146,
    backgroundColor: Color.WHITE,
  },
  details: { paddingVertical: DP._18, paddingHorizontal: DP._16 },
  address: { marginTop: DP._2 },
  row: { flexDirection: 'row', justifyContent: 'space-between', marginTop: DP._26 },
  features: { gap: DP._4, marginBottom: DP._26 },
  prices: { alignItems: 'flex-end', gap: DP._7 },
});
