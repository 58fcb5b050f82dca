/*
 * Draws grey blocks in the outline of a hotel card, with a moving light over them. A single
 * Shimmer wraps the whole card, and the blocks inside only set their sizes and colour. The screen
 * placeholder spreads the same `band` into the Shimmer of its header, so a change to it shows in
 * both places.
 */
import { StyleSheet, View } from 'react-native';
import { Block, Shimmer, type ShimmerProps } from '../../feedback/Shimmer';
import { Color } from '../../theme/color';
import { shadowObj } from '../../utils';

/** The light that moves over the placeholders of the results page. */
export const band: ShimmerProps = {
  colors: [Color.VERY_LIGHT_PINK, Color.OFF_WHITE, Color.VERY_LIGHT_PINK],
  bandWidth: 50,
};

/**
 * Bars from top to bottom: `width` is a share of the text column, `gap` the space below the bar.
 * Five bars of 20 and gaps of 70 in total make the column 170 units high.
 */
const texts = [
  { width: '85%', gap: 5 },
  { width: '100%', gap: 20 },
  { width: '60%', gap: 5 },
  { width: '50%', gap: 5 },
  { width: '60%', gap: 35 },
] as const;

/** The placeholder of a hotel card. */
export function SrpCardLoading() {
  return (
    <Shimmer {...band} style={styles.card}>
      <View style={styles.pictures}>
        <Block height={150} color={Color.GREY_E8} style={styles.firstPicture} />
        <Block height={150} color={Color.GREY_E8} style={styles.nextPicture} />
      </View>
      <View style={styles.details}>
        <View style={styles.texts}>
          {texts.map(({ width, gap }, index) => (
            <Block
              key={index}
              width={width}
              height={20}
              color={Color.GREY_E8}
              style={{ marginBottom: gap }}
            />
          ))}
        </View>
        <View style={styles.prices}>
          <Block width="85%" height={30} color={Color.GREY_E8} />
          <Block width="100%" height={20} color={Color.GREY_E8} />
        </View>
      </View>
    </Shimmer>
  );
}

/**
 * The columns of 65% and 35% fill the row, so a gap between them would make it overflow. The price
 * column stretches to the height of the texts, which lets `flex-end` move its two bars to the
 * bottom.
 */
const styles = StyleSheet.create({
  card: { ...shadowObj, marginBottom: 16, borderRadius: 8, backgroundColor: Color.WHITE },
  pictures: { flexDirection: 'row', gap: 2 },
  firstPicture: { flex: 7, borderRadius: 0, borderTopLeftRadius: 8 },
  nextPicture: { flex: 3, borderRadius: 0, borderTopRightRadius: 8 },
  details: { flexDirection: 'row', padding: 16 },
  texts: { width: '65%' },
  prices: { width: '35%', alignItems: 'flex-end', justifyContent: 'flex-end', gap: 5 },
});
