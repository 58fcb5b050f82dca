import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { FText } from '../../text/FText';
import { Color } from '../../theme/color';
import { formattedPrice, tID } from '../../utils';
import { type ShownHotel } from './readHotel';

interface RatingBadgeProps {
  rating: NonNullable<ShownHotel['rating']>;
}

/**
 * The rating at the lower edge of the pictures. Presses go through the badge to the content behind
 * it. Memoised, because a list renders its cards far more often than a rating changes.
 */
export const RatingBadge = memo(function RatingBadge({
  rating: { rating, reviewCount, color },
}: RatingBadgeProps) {
  return (
    <View testID={tID('container-rating')} style={[styles.badge, { backgroundColor: color }]}>
      <FText weight={500} style={styles.rating}>
        {rating.toFixed(1)}
      </FText>
      {reviewCount === undefined ? null : (
        <>
          <View style={styles.line} />
          <FText type="medium" style={styles.count}>
            {`${formattedPrice(reviewCount, 0, true, false)} ratings`}
          </FText>
        </>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    bottom: -10,
    left: 16,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 2,
    pointerEvents: 'none',
  },
  rating: { fontSize: 12, lineHeight: 16, color: Color.WHITE },
  line: { width: 1, height: 10, marginHorizontal: 6, backgroundColor: Color.WHITE },
  count: { fontSize: 10, color: Color.WHITE },
});
