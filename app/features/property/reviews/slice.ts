import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { type PropertyReviews } from '#/state/property/types';
import { PAGE_SIZE } from './api';

export interface ReviewsState extends PropertyReviews {
  /** True while the first page loads. */
  isLoading: boolean;
  pageToLoad: number;
  hasMoreData: boolean;
  /** Undefined once the next page has loaded. */
  nextPage?: 'loading' | 'lost';
  /** True after a failure. The app then goes back, so nothing else is loaded. */
  hasFailed: boolean;
}

const initialState: ReviewsState = {
  count: 0,
  filters: {},
  filtersText: [],
  reviewKeywords: [],
  reviewsDetail: [],
  isLoading: false,
  pageToLoad: 1,
  hasMoreData: false,
  hasFailed: false,
};

const isFull = ({ reviewsDetail }: PropertyReviews) => reviewsDetail.length === PAGE_SIZE;

/** The state of one open reviews page. */
export const reviewsSlice = createSlice({
  name: 'reviews',
  initialState,
  reducers: {
    getReviewsData(state, _: PayloadAction<{ propertyId: number }>) {
      if (state.pageToLoad === 1) state.isLoading = true;
      else state.nextPage = 'loading';
    },
    getReviewsDataSuccess(state, { payload }: PayloadAction<PropertyReviews>) {
      const { count, filters, filtersText, reviewKeywords, reviewsDetail } = payload;
      Object.assign(state, { count, filters, filtersText, reviewKeywords, reviewsDetail });
      state.isLoading = false;
      state.hasMoreData = isFull(payload);
      state.pageToLoad += 1;
    },
    updateReviewsData(state, { payload }: PayloadAction<PropertyReviews>) {
      // New reviews may have moved reviews from the previous page to this page. Skip reviews that
      // are already in the list.
      const known = new Set(state.reviewsDetail.map(({ uuid }) => uuid));
      state.reviewsDetail.push(...payload.reviewsDetail.filter(({ uuid }) => !known.has(uuid)));
      state.hasMoreData = isFull(payload);
      state.nextPage = undefined;
      state.pageToLoad += 1;
    },
    /** Keeps the reviews that have loaded. */
    loseNextPage(state) {
      state.nextPage = 'lost';
    },
    getReviewsDataFailure(state) {
      Object.assign(state, {
        isLoading: false,
        hasMoreData: false,
        pageToLoad: 1,
        hasFailed: true,
      });
    },
  },
});

export const {
  getReviewsData,
  getReviewsDataFailure,
  getReviewsDataSuccess,
  loseNextPage,
  updateReviewsData,
} = reviewsSlice.actions;
