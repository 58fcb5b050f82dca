/*
 * Shows the rating summary above the tabs and swaps both for a spinner while the local state is
 * loading. The summary reads the property store, while the paged reviews live in a local reducer
 * driven by the saga. The first request comes from RenderTabs when it mounts, so the tabs have to
 * be drawn before anything is loaded. A failure that sets hasFailed makes the screen leave.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingSpinner, SafeAreaWrapper } from '#/core/components';
import { Color, DP, useLocalReducer, Utils } from '#/core/constants';
import { NavigationService } from '#/core/navigation';
import { useRouteParams } from '#/core/navigation/useRouteParams';
import { CONSTANTS } from '#/state/property/constants';
import { selectRatings, selectReviews, selectVideoReviews } from '#/state/property/selectors';
import { useAppSelector } from '#/state/store/hooks';
import { RenderTabs } from './RenderTabs';
import { getSharesByStars, ReviewsDescription } from './ReviewsDescription';
import { _guestReviewsWatcher } from './saga';
import { reviewsSlice } from './slice';

/** The page with all reviews and videos of the hotel. */
export default function GuestReviewsScreen() {
  const { showVideoTab } = useRouteParams<'GuestReviewsScreen'>();
  const navigation = useNavigation();
  // The state and its dispatch are passed down to RenderTabs, so the tabs can ask for pages and
  // report failures while this screen decides what to draw.
  const { localState, localDispatch } = useLocalReducer(reviewsSlice, _guestReviewsWatcher);
  const ratings = useAppSelector(selectRatings);
  const reviews = useAppSelector(selectReviews);
  const videoReviews = useAppSelector(selectVideoReviews);

  // Go back only once, even if several videos fail. Don't go back if the guest is already leaving.
  useEffect(() => {
    if (localState.hasFailed && navigation.isFocused()) NavigationService.goBack();
  }, [localState.hasFailed, navigation]);

  // The spinner replaces the tabs instead of covering them, so RenderTabs unmounts during loading
  // and its mount effect runs again afterwards. ReviewsDescription gets no click handlers here,
  // which leaves its counts as plain text.
  return (
    <SafeAreaWrapper headerTitle={CONSTANTS.HOTEL_REVIEWS}>
      {localState.isLoading ? (
        <View style={styles.waiting}>
          <LoadingSpinner />
        </View>
      ) : (
        <>
          <View style={styles.summary}>
            <ReviewsDescription
              rating={ratings?.rating}
              ratedTextWithoutReviewCount={ratings?.ratingText}
              reviewCount={reviews?.count}
              videoCount={videoReviews?.count}
              filtersPercentage={getSharesByStars(reviews?.filters)}
            />
          </View>
          <View style={styles.tabs}>
            <RenderTabs
              localState={localState}
              localDispatch={localDispatch}
              showVideoTab={showVideoTab}
            />
          </View>
        </>
      )}
    </SafeAreaWrapper>
  );
}

const styles = StyleSheet.create({
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  summary: { ...Utils.shadowObj, zIndex: 1, padding: DP._16, backgroundColor: Color.WHITE },
  tabs: { flex: 1, marginTop: DP._8, backgroundColor: Color.WHITE },
});
