import { createSelector } from '@reduxjs/toolkit';
import { type RootState } from '#/state/store/rootState';

export const selectIsLoading = (state: RootState) => state.ratingReducer.loader;
export const selectIsReviewSaved = (state: RootState) => state.ratingReducer.isReviewAlreadySaved;
export const selectStars = (state: RootState) => state.ratingReducer.ratingReviewData;
export const selectReviewForm = (state: RootState) => state.ratingReducer.selectedRatingReviewData;
export const selectRatedStay = (state: RootState) => state.ratingReducer.bookingData;
export const selectSavedReview = (state: RootState) => state.ratingReducer.savedReviewData;

/** Names of the stars, beginning with one star. */
export const selectStarNames = createSelector(selectStars, (stars) =>
  Object.values(stars).map(({ value }) => value),
);
