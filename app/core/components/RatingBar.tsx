import { FImage, FText } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { ImageConst } from '#/lib/images/imageConst';
import { Color } from '#/lib/theme/color';
import { DP } from '#/lib/theme/dp';
import { getPluralText } from '#/lib/utils/plural';

interface RatingBarProps {
  /** The number of stars, such as 5. */
  rating: number | string;
  /** How many percent of all ratings have this number of stars. */
  percentage: number;
  /** Colour of the empty part of the bar. */
  backgroundColor?: string;
  ratingBarColor?: string;
}

/** One row of the chart that shows how often guests gave each number of stars. */
export function RatingBar({
  rating,
  percentage,
  backgroundColor = Color.GREY_D8,
  ratingBarColor = Color.THEME_GREEN,
}: RatingBarProps) {
  const stars = getPluralText(Number(rating), 'star', false, true);
  const share = Math.min(Math.max(percentage, 0), 100);
  return (
    <View accessible aria-label={`${stars}: ${share}%`} role="img" style={styles.row}>
      <FText style={styles.rating}>{rating}</FText>
      <FImage
        source={ImageConst.ratingStarIcon()}
        width={DP._16}
        height={DP._16}
        style={styles.star}
      />
      <View style={[styles.track, { backgroundColor }]}>
        <View style={[styles.bar, { width: `${share}%`, backgroundColor: ratingBarColor }]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: DP._5 },
  rating: { paddingHorizontal: DP._4, fontSize: DP._12, color: Color.GREY_4A },
  star: { marginRight: DP._8, opacity: 0.5 },
  track: { flex: 1, height: DP._7, borderRadius: DP._8 },
  bar: { height: DP._7, borderRadius: DP._8 },
});
