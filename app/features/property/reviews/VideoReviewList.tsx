/*
 * Shows one video review: a framed web page with the date of the stay below it. Errors of the page
 * go to the caller through onFailure, which decides what happens to the screen.
 */
import { DateFormat, WebView } from '@tarvilo/base';
import { FText } from '@tarvilo/ui-kit';
import { StyleSheet, View } from 'react-native';
import { LoaderSize, LoadingSpinner } from '#/core/components';
import { Color, DP, Utils } from '#/core/constants';
import { getPageRequest, isWebPage } from '#/core/web-view/pageAddress';
import { CONSTANTS } from '#/state/property/constants';
import { type PropertyVideoReview } from '#/state/property/types';

interface VideoReviewListProps {
  /**
   * The address has to pass isWebPage before a WebView is created. If it doesn't, the frame stays
   * empty, the date is still shown and onFailure isn't called.
   */
  videoReviews: PropertyVideoReview;
  onFailure: () => void;
}

/** A guest's video, in a web page that plays it. */
export const VideoReviewList = ({
  videoReviews: { reviewedOn, videoUrl },
  onFailure,
}: VideoReviewListProps) => (
  <View style={styles.review}>
    <View style={styles.video}>
      {isWebPage(videoUrl) && (
        <WebView
          {...getPageRequest(videoUrl)}
          onError={onFailure}
          renderLoading={() => <Loading />}
        />
      )}
    </View>
    <FText style={styles.date}>
      {`${CONSTANTS.STAYED_ON} ${Utils.formatDate(reviewedOn, DateFormat.CANCELLATION_DATE_FORMAT)}`}
    </FText>
  </View>
);

/**
 * Fills the frame in white, so the guest sees the spinner and not a half-loaded page behind it.
 */
const Loading = () => (
  <View style={styles.loading}>
    <LoadingSpinner size={LoaderSize.MEDIUM} />
  </View>
);

/**
 * The frame has a fixed height, so the list doesn't jump as pages load. Its hidden overflow clips
 * the page to the rounded corners.
 */
const styles = StyleSheet.create({
  review: { gap: DP._10 },
  video: {
    height: DP._220,
    overflow: 'hidden',
    borderWidth: DP._2,
    borderRadius: DP._8,
    borderColor: Color.GREY_E1,
  },
  loading: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Color.WHITE,
  },
  date: { fontSize: DP._12, color: Color.GREY_7C },
});
