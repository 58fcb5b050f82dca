import { FImage, FText } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { ImageConst } from '#/lib/images/imageConst';
import { Color } from '#/lib/theme/color';
import { DP } from '#/lib/theme/dp';
import { getPluralText } from '#/lib/utils/plural';

interface RatingBarProps {
  /** Number of stars that this row is about. */
  rating: number | string;
  /** Share of all ratings, 0 to 100. */
  percentage: number;
  /** Colour of the track. */
  backgroundColor?: string;
  ratingBarColor?: string;
}

/** One row of a rating distribution. */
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
