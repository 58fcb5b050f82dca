/*
 * Draws the review card of a property from the store: the rating, lines of praise, frequent
 * keywords and a sideways strip of videos or, without videos, of review texts. Each press goes
 * through handleUserInteraction, which turns one action constant into both the tab to open on the
 * reviews screen and the analytics event. The strip ends with a tile that leads to the rest.
 * Nothing is requested here; the card shows what the property data already holds.
 */
import { FText, FTouchableOpacity, Separator } from '@tarvilo/ui-kit';
import { ScrollView, StyleSheet, View } from 'react-native';
import { handleUserReviewClicked } from '#/core/analytics/bookingEvents';
import { Color, DP, ImageConst } from '#/core/constants';
import { NavigationService, SCREENS } from '#/core/navigation';
import { CONSTANTS, UserInteractionEventsActions } from '#/state/property/constants';
import {
  selectPropertyId,
  selectRatings,
  selectReviews,
  selectVideoReviews,
} from '#/state/property/selectors';
import { useAppSelector } from '#/state/store/hooks';
import { section } from '../components/section';
import { GuestsLove } from './GuestsLove';
import { IconText } from './IconText';
import { RatingReviewTextItem } from './RatingReviewTextItem';
import { ReviewsDescription, getSharesByStars } from './ReviewsDescription';
import { VideoThumbnail } from './VideoThumbnail';

const {
  READ_ALL_REVIEWS_CLICKED,
  READ_FULL_REVIEW_CLICKED,
  READ_MORE_REVIEWS_CLICKED,
  REVIEW_COUNT_CLICKED,
  VIDEO_COUNT_CLICKED,
  WATCH_VIDEO_THUMBNAIL_CLICKED,
} = UserInteractionEventsActions;

/** A preview of the guests' reviews. Pressing it opens the page with all reviews and videos. */
export function GuestReviews() {
  const reviews = useAppSelector(selectReviews);
  const ratings = useAppSelector(selectRatings);
  // The selector may give nothing and each field may be missing, so both levels have a default.
  // Count and list are separate values: the count feeds the summary and the event label, the list
  // feeds the strip.
  const { count: videoCount = 0, videos = [] } = useAppSelector(selectVideoReviews) ?? {};
  const propertyId = useAppSelector(selectPropertyId);
  // This return has to stay below the selectors, because React needs the same hooks in the same
  // order on each render. Without reviews the whole card is left out, even if there are videos.
  if (!reviews) return null;

  const { count, filters, filtersText, reviewKeywords, reviewsDetail } = reviews;
  // Both conditions are needed. A count of 3 with an empty list gives false, so the strip turns to
  // the review texts instead of showing nothing but its last tile.
  const hasVideos = videoCount > 0 && videos.length > 0;

  // Called during rendering, this returns the handler for one action, and that handler runs on the
  // press. Handing over handleUserInteraction itself as onPress would have no effect, since the
  // press would merely create the inner function.
  const handleUserInteraction = (action: UserInteractionEventsActions) => () => {
    // One flag picks both the tab and the number in the label, so the two agree. With 14 reviews
    // and 2 videos, REVIEW_COUNT_CLICKED opens the reviews tab and sends "14 reviews".
    const showVideoTab = action === VIDEO_COUNT_CLICKED || action === WATCH_VIDEO_THUMBNAIL_CLICKED;
    NavigationService.navigate(SCREENS.GUEST_REVIEW_SCREEN, { showVideoTab });
    handleUserReviewClicked({
      action,
      PID: propertyId,
      label: `${showVideoTab ? videoCount : count} reviews`,
    });
  };

  // The separator, the link row, the keywords and the strip hang on one condition, so a hotel with
  // neither videos nor review texts gets no stray line or link below the summary. Each entry of
  // filtersText is also its React key, so the entries have to differ from each other.
  return (
    <View style={section.card}>
      <FText role="heading" weight={700} style={[section.heading, styles.title]}>
        Ratings and Reviews
      </FText>
      <ReviewsDescription
        rating={ratings?.rating}
        ratedTextWithoutReviewCount={ratings?.ratingText}
        reviewCount={count}
        videoCount={videoCount}
        filtersPercentage={getSharesByStars(filters)}
        fnReviewsCountClicked={handleUserInteraction(REVIEW_COUNT_CLICKED)}
        fnVideosCountClicked={handleUserInteraction(VIDEO_COUNT_CLICKED)}
      />
      {filtersText.length > 0 && (
        <View style={styles.praise}>
          {filtersText.map((text) => (
            <IconText key={text} icon={ImageConst.tickIcon()} text={text} />
          ))}
        </View>
      )}
      {(hasVideos || reviewsDetail.length > 0) && (
        <>
          <Separator style={styles.line} />
          <View style={styles.heading}>
            <FText weight={500}>{CONSTANTS.VERIFIED_GUEST_REVIEWS}</FText>
            <FTouchableOpacity
              accessibilityRole="link"
              hitSlop={reach}
              onPress={handleUserInteraction(READ_ALL_REVIEWS_CLICKED)}
            >
              <FText style={styles.link}>{CONSTANTS.READ_REVIEWS}</FText>
            </FTouchableOpacity>
          </View>
          <GuestsLove keywords={reviewKeywords} />
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            style={styles.strip}
            contentContainerStyle={styles.items}
          >
            {hasVideos
              ? videos.map(({ thumbnail }, index) => (
                  <VideoThumbnail
                    key={index}
                    thumbnail={thumbnail}
                    label={`Video ${index + 1}`}
                    isOnly={videos.length === 1}
                    onPress={handleUserInteraction(WATCH_VIDEO_THUMBNAIL_CLICKED)}
                  />
                ))
              : reviewsDetail.map((review, index) => (
                  <RatingReviewTextItem
                    key={index}
                    item={review}
                    index={index}
                    onItemClicked={handleUserInteraction(READ_FULL_REVIEW_CLICKED)}
                  />
                ))}
            <FTouchableOpacity
              accessibilityRole="button"
              onPress={handleUserInteraction(
                hasVideos ? WATCH_VIDEO_THUMBNAIL_CLICKED : READ_MORE_REVIEWS_CLICKED,
              )}
              style={styles.more}
            >
              <FText weight={500} style={[styles.link, styles.moreText]}>
                {hasVideos
                  ? `${CONSTANTS.VIEW_MORE}\n${CONSTANTS.VIDEOS} >`
                  : `${CONSTANTS.READ_MORE}\n${CONSTANTS.REVIEWS} >`}
              </FText>
            </FTouchableOpacity>
          </ScrollView>
        </>
      )}
    </View>
  );
}

/**
 * Widens the touch area of the short link without changing the layout of its row.
 */
const reach = { top: 20, bottom: 15, left: 30, right: 20 };

const styles = StyleSheet.create({
  title: { marginBottom: DP._16 },
  praise: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: DP._8,
    marginTop: DP._16,
  },
  line: { marginVertical: DP._16 },
  heading: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: DP._16 },
  link: { color: Color.LINK },
  /**
   * The list extends to the edges of the page. The padding keeps the first and the last item away
   * from the edges.
   */
  strip: { marginHorizontal: DP.minus_15 - 1 },
  items: { gap: DP._12, paddingVertical: DP._4, paddingHorizontal: DP._16 },
  more: {
    alignItems: 'center',
    justifyContent: 'center',
    width: DP._120,
    borderWidth: 1,
    borderRadius: DP._12,
    borderColor: Color.GREY_E8,
  },
  moreText: { textAlign: 'center', lineHeight: DP._20 },
});
