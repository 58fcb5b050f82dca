import { createSelector } from '@reduxjs/toolkit';
import { type RootState } from '#/state/store/rootState';

export const loaderSelector = (state: RootState) => state.ratingReducer.loader;
export const reviewAlreadySavedSelector = (state: RootState) =>
  state.ratingReducer.isReviewAlreadySaved;
export const selectRatingData = (state: RootState) => state.ratingReducer.ratingReviewData;
export const selectedReviewData = (state: RootState) =>
  state.ratingReducer.selectedRatingReviewData;
export const guestInfoSelector = (state: RootState) => state.ratingReducer.bookingData;
export const savedRatingDataSelector = (state: RootState) => state.ratingReducer.savedReviewData;

/** The names of the stars, from one star on. */
export const titleDataSelector = createSelector(selectRatingData, (stars) =>
  Object.values(stars).map(({ value }) => ({ value })),
);
