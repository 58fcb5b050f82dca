import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardText } from '../../corporate/CardText';
import { Color } from '../../theme/color';
import { type HotelOption } from '../types';

interface RatingScoreBadgeProps extends Pick<HotelOption, 'reviewsCount'> {
  score: HotelOption['ratingScore'];
}

/** The guests' rating of a hotel. If the rating is below 1, the badge is an empty space. */
export const RatingScoreBadge = memo(function RatingScoreBadge({
  score,
  reviewsCount,
}: RatingScoreBadgeProps) {
  const value = Number.parseInt(String(score), 10);
  if (value <= 0) return <View style={styles.empty} />;
  return (
    <View style={styles.row}>
      <CardText color={Color.WHITE} style={[styles.pill, { backgroundColor: colorOf(value) }]}>
        {Number.isNaN(value) ? '--' : `${score}/5`}
      </CardText>
      <CardText color={Color.CHARCOAL_GREY_TWO}>{reviewsCount}</CardText>
    </View>
  );
});

/** A missing score (NaN) gets the colour of a good rating. */
function colorOf(value: number) {
  if (value < 2) return Color.PASTEL_RED;
  return value < 4 ? Color.MANGO : Color.DARK_SEA_FOAM;
}

const styles = StyleSheet.create({
  empty: { height: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 12 },
  pill: {
    flexShrink: 0,
    paddingHorizontal: 6,
    paddingVertical: 1,
    borderRadius: 2,
    overflow: 'hidden',
  },
});
