import { Block, FImage, FText } from '@tarvilo/ui-kit';
import { ScrollView, StyleSheet, View } from 'react-native';
import { LoadingBand } from '#/core/components';
import { Color, DP } from '#/core/constants';
import { type PdpStackEntry } from '#/state/property/types';
import { getKnownName } from '../useHotelOfPage';

const GREY = Color.GREY_EE;

/** Outline of a hotel's page. Shows the data from the previous page, if there is any. */
export function PDPFullView({ hotel }: { hotel?: PdpStackEntry }) {
  const { imageUrl, address } = hotel?.itemData ?? {};
  const name = getKnownName(hotel);
  return (
    <ScrollView
      accessibilityRole="progressbar"
      accessibilityLabel="Loading the hotel"
      scrollEnabled={false}
      style={styles.page}
    >
      <LoadingBand>
        {imageUrl ? (
          <FImage
            source={{ uri: imageUrl }}
            resizeMode="cover"
            loading="eager"
            style={styles.picture}
          />
        ) : (
          <Block height={252} radius={0} color={GREY} />
        )}
        <View style={styles.box}>
          {name ? (
            <FText role="heading" weight={700} style={styles.name}>
              {name}
            </FText>
          ) : (
            <Block width="60%" height={20} color={GREY} />
          )}
          {address ? (
            <FText style={styles.address}>{address}</FText>
          ) : (
            <Block width="100%" height={15} color={GREY} />
          )}
          <View style={styles.row}>
            <View style={styles.left}>
              <Bars sizes={['80%', '80%', '80%']} height={18} />
            </View>
            <View style={styles.right}>
              <Block width="60%" height={16} color={GREY} />
              <Block width="100%" height={22} color={GREY} />
              <Block width="30%" height={16} color={GREY} />
            </View>
          </View>
        </View>
        <View style={[styles.box, styles.description]}>
          <Block width="45%" height={25} color={GREY} />
          <View style={styles.row}>
            <View style={styles.rating}>
              <Block width={40} height={30} color={GREY} style={styles.score} />
              <View style={styles.ratingTexts}>
                <Bars sizes={['70%', '70%']} height={18} />
              </View>
            </View>
            <View style={styles.right}>
              <Bars sizes={['100%', '100%']} height={18} />
            </View>
          </View>
          <View style={styles.reviews}>
            <Block width={280} height={100} color={GREY} />
            <Block width={280} height={100} color={GREY} />
          </View>
        </View>
      </LoadingBand>
    </ScrollView>
  );
}

function Bars({ sizes, height }: { sizes: `${number}%`[]; height: number }) {
  return sizes.map((width, index) => (
    <Block key={index} width={width} height={height} color={GREY} />
  ));
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  picture: { height: 252 },
  box: { gap: DP._8, padding: DP._16, backgroundColor: Color.WHITE },
  name: { fontSize: DP._18, lineHeight: DP._24, color: Color.DARK_BLUE_GREY },
  address: { fontSize: DP._13, lineHeight: DP._18, color: Color.GREY_7C },
  row: { flexDirection: 'row', justifyContent: 'space-between', marginTop: DP._4 },
  left: { gap: DP._5, width: '45%' },
  right: { alignItems: 'flex-end', gap: DP._5, width: '35%' },
  description: { marginTop: DP._8, overflow: 'hidden' },
  rating: { flexDirection: 'row', gap: DP._10, width: '50%' },
  score: { borderRadius: 0, borderTopLeftRadius: DP._4, borderBottomRightRadius: DP._4 },
  ratingTexts: { flex: 1, gap: DP._5 },
  reviews: { flexDirection: 'row', gap: DP._10, marginTop: DP._4 },
});
