import { FText } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { handleUserReviewClicked } from '#/core/analytics/bookingEvents';
import { Color, DP } from '#/core/constants';
import { NavigationService, SCREENS } from '#/core/navigation';
import { UserInteractionEventsActions } from '#/state/property/constants';
import { selectPropertyId, selectRatings } from '#/state/property/selectors';
import { useAppSelector } from '#/state/store/hooks';
import { LinkRow } from './LinkRow';

/** The guests' rating of the hotel, in one line. */
export function HotelReview() {
  const { rating, ratingText, count } = useAppSelector(selectRatings) ?? {};
  const propertyId = useAppSelector(selectPropertyId);
  if (!rating) return null;

  function openReviews() {
    handleUserReviewClicked({
      action: UserInteractionEventsActions.READ_FULL_REVIEW_CLICKED,
      PID: propertyId,
      label: `${count ?? 0} reviews`,
    });
    NavigationService.navigate(SCREENS.GUEST_REVIEW_SCREEN, { showVideoTab: false });
  }

  return (
    <LinkRow onPress={openReviews} style={styles.card}>
      <View style={styles.score}>
        <FText weight={700} style={styles.scoreText}>
          {rating.toFixed(1)}
          <FText style={styles.scale}>/5</FText>
        </FText>
      </View>
      <View style={styles.words}>
        {!!ratingText && <FText weight={700}>{ratingText}</FText>}
        {!!count && <FText style={styles.count}>{`${count} ratings`}</FText>}
      </View>
    </LinkRow>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: DP._8 },
  score: {
    alignItems: 'center',
    minWidth: DP._44,
    paddingVertical: DP._6,
    paddingHorizontal: DP._8,
    borderTopLeftRadius: DP._4,
    borderBottomRightRadius: DP._4,
    backgroundColor: Color.THEME_BLUE,
  },
  scoreText: { fontSize: DP._16, color: Color.WHITE },
  scale: { fontSize: DP._11, color: Color.WHITE },
  words: { flex: 1, gap: DP._2 },
  count: { fontSize: DP._12, color: Color.GREY_7C },
});
