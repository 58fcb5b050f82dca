/*
 * Shows the rating, its wording and the counts on the left, and one bar for each number of stars
 * on the right. The property card and the reviews screen both use it; they prepare the bars with
 * getSharesByStars, and the counts become links if handlers are passed. Missing values leave out
 * their own part, not the whole block.
 */
import { FText } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { RatingBar } from '#/core/components';
import { Color, DP, ImageConst, Utils } from '#/core/constants';
import { CONSTANTS } from '#/state/property/constants';
import { type PropertyReviews } from '#/state/property/types';
import { IconText } from './IconText';

/**
 * The stars are text because Object.entries gives keys as strings; they are turned back into
 * numbers for RatingBar. Keys 1, 4 and 5 come out as "5", "4", "1". Without filters the list is
 * empty and no bars are drawn.
 */
type StarShare = [stars: string, share: { percentage: number }];

/**
 * The percentage of reviews with each number of stars, beginning with the most stars. Reversed,
 * because objects list numeric keys in rising order.
 */
export const getSharesByStars = (filters?: PropertyReviews['filters']): StarShare[] =>
  Object.entries(filters ?? {}).reverse();

interface ReviewsDescriptionProps {
  /**
   * Zero is treated like a missing value, here and for both counts. The double negation matters: a
   * bare 0 before && would be rendered itself, and React Native doesn't allow loose text in a
   * View. A rating of 4 is shown as "4.0".
   */
  rating?: number;
  ratedTextWithoutReviewCount?: string;
  reviewCount?: number;
  videoCount?: number;
  filtersPercentage: StarShare[];
  /**
   * Without a handler the count is still shown, but it can't be pressed.
   */
  fnReviewsCountClicked?: () => void;
  fnVideosCountClicked?: () => void;
}

/** The overall rating of the hotel. */
export const ReviewsDescription = ({
  rating,
  ratedTextWithoutReviewCount,
  reviewCount,
  videoCount,
  filtersPercentage,
  fnReviewsCountClicked,
  fnVideosCountClicked,
}: ReviewsDescriptionProps) => (
  <View style={styles.columns}>
    <View style={styles.summary}>
      {!!rating && (
        <View style={styles.rating}>
          <FText weight={700} style={styles.ratingText}>
            {rating.toFixed(1)}
          </FText>
        </View>
      )}
      {!!ratedTextWithoutReviewCount && <FText weight={500}>{ratedTextWithoutReviewCount}</FText>}
      {!!reviewCount && (
        <IconText
          icon={ImageConst.commentIcon()}
          text={countOf(reviewCount, CONSTANTS.REVIEW)}
          onPress={fnReviewsCountClicked}
        />
      )}
      {!!videoCount && (
        <IconText
          icon={ImageConst.videoIcon()}
          text={countOf(videoCount, CONSTANTS.VIDEO)}
          onPress={fnVideosCountClicked}
        />
      )}
    </View>
    <View style={styles.bars}>
      {filtersPercentage.map(([stars, { percentage }]) => (
        <RatingBar key={stars} rating={Number(stars)} percentage={percentage} />
      ))}
    </View>
  </View>
);

/**
 * The number is formatted for the locale, while the choice between singular and plural uses the
 * raw count.
 */
const countOf = (count: number, word: string) =>
  `${Utils.convertPriceToLocaleString(count)} ${Utils.getPluralText(count, word)}`;

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', gap: DP._30 },
  summary: { alignItems: 'flex-start', gap: DP._8 },
  rating: {
    alignItems: 'center',
    width: DP._40,
    minHeight: DP._28,
    paddingVertical: DP._5,
    borderRadius: DP._4,
    backgroundColor: Color.RUDA_ZADOD_EZAR,
  },
  ratingText: { color: Color.WHITE },
  bars: { flex: 1 },
});
