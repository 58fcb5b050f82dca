/*
 * Decides which tabs exist and connects them to the local state. It asks for pages of reviews,
 * first on mounting and later when ReviewList calls askForPage, and it turns a failed video into
 * the shared failure state. The screen reacts to that state by going back.
 */
import { type Action } from '@reduxjs/toolkit';
import { Toast } from '@tarvilo/base';
import { useEffect, useEffectEvent } from 'react';
import { TabPages } from '#/core/components';
import { ERROR_CONSTANTS } from '#/core/constants';
import { CONSTANTS } from '#/state/property/constants';
import { selectPropertyId, selectReviews, selectVideoReviews } from '#/state/property/selectors';
import { useAppSelector } from '#/state/store/hooks';
import { ReviewList } from './ReviewList';
import { getReviewsData, getReviewsDataFailure, type ReviewsState } from './slice';
import { VideoList } from './VideoList';

const REVIEWS_TYPES = { VIDEOS: 'videos', REVIEWS: 'reviews' };

interface RenderTabsProps {
  localState: ReviewsState;
  localDispatch: (action: Action) => void;
  showVideoTab: boolean;
}

/** Tabs for videos and reviews. A tab is left out if it would be empty. */
export function RenderTabs({ localState, localDispatch, showVideoTab }: RenderTabsProps) {
  const propertyId = useAppSelector(selectPropertyId);
  const reviewCount = useAppSelector(selectReviews)?.count ?? 0;
  const videoCount = useAppSelector(selectVideoReviews)?.count ?? 0;
  const hasVideos = videoCount > 0;
  // This looks at the loaded reviews, not at the count, so the reviews tab is missing until the
  // first page has arrived.
  const hasReviews = localState.reviewsDetail.length > 0;

  function askForPage() {
    // The action names no page number; that is left to the local state and its saga. After a
    // failure nothing more is requested, which matters because the mount effect may run again
    // while the screen is closing.
    if (propertyId && !localState.hasFailed) localDispatch(getReviewsData({ propertyId }));
  }
  // Loads the first page. After the spinner, this component mounts again and loads the second.
  const askAhead = useEffectEvent(askForPage);
  // The effect event reads the current property and state although the dependency list is empty.
  // With askForPage as a dependency, the effect would run after each render and keep asking for
  // pages.
  useEffect(() => askAhead(), []);

  function giveUp() {
    // Several videos can fail one after another. Once the first has set hasFailed, the later ones
    // add no second toast.
    if (localState.hasFailed) return;
    Toast.show(ERROR_CONSTANTS.SOMETHING_WENT_WRONG, true);
    localDispatch(getReviewsDataFailure());
  }

  const { GUEST_REVIEWS, GUEST_VIDEOS } = CONSTANTS;
  // The order here is the order of the tabs. With 14 reviews and no videos, the title of the
  // reviews tab ends in "(14)"; that number is the hotel's total, not the number loaded so far.
  const tabs = [
    hasVideos && { key: REVIEWS_TYPES.VIDEOS, title: GUEST_VIDEOS },
    hasReviews && {
      key: REVIEWS_TYPES.REVIEWS,
      title: hasVideos ? GUEST_REVIEWS : `${GUEST_REVIEWS} (${reviewCount})`,
    },
  ].filter((tab) => tab !== false);

  return (
    <TabPages
      tabs={tabs}
      startingKey={showVideoTab ? REVIEWS_TYPES.VIDEOS : REVIEWS_TYPES.REVIEWS}
      renderPage={(key) =>
        key === REVIEWS_TYPES.VIDEOS ? (
          <VideoList onFailure={giveUp} />
        ) : (
          <ReviewList state={localState} askForPage={askForPage} />
        )
      }
    />
  );
}
