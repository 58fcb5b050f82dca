import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import {
  type Id,
  type RatedStay,
  type RatingDetails,
  type ReviewForm,
  type SavedReview,
  type StarEntry,
} from './types';

interface RatingReviewState {
  isReviewAlreadySaved: boolean;
  ratingReviewData: Record<string, StarEntry>;
  selectedRatingReviewData: ReviewForm;
  savedReviewData: SavedReview;
  bookingData: RatedStay | null;
  /** True while the form is loading or being saved. */
  loader: boolean;
}

declare module '#/state/store/rootState' {
  interface RootState {
    ratingReducer: RatingReviewState;
  }
}

const initialState: RatingReviewState = {
  isReviewAlreadySaved: false,
  ratingReviewData: {},
  selectedRatingReviewData: { hash: '', rating: null, review: '', categories: [] },
  savedReviewData: { title: '', subTitle: '', imageUrl: '' },
  bookingData: null,
  loader: false,
};

type SubcategoryChoice = PayloadAction<{ categoryId: Id; itemId: Id }>;

const findCategory = ({ selectedRatingReviewData: form }: RatingReviewState, categoryId: Id) =>
  form.categories.find(({ id }) => id === categoryId);

const ratingReviewSlice = createSlice({
  name: 'ratingReview',
  initialState,
  reducers: {
    fetchReviewForm(state, _: PayloadAction<{ hash?: string; url?: string }>) {
      state.loader = true;
    },
    fetchReviewFormSuccess(state, { payload }: PayloadAction<RatingDetails>) {
      const { booking, hash, rating } = payload.ratingData;
      state.loader = false;
      state.isReviewAlreadySaved = payload.isReviewAlreadySaved;
      state.ratingReviewData = rating;
      state.bookingData = booking ?? null;
      state.selectedRatingReviewData.hash = hash;
    },
    fetchReviewFormFailure(state) {
      state.loader = false;
    },
    /** The payload is the number of stars. Each number has its own categories. */
    changeRating({ selectedRatingReviewData: form }, { payload }: PayloadAction<number>) {
      form.rating = payload;
      form.categories = [];
    },
    addCategory(state, { payload }: PayloadAction<{ id: Id }>) {
      if (findCategory(state, payload.id)) return;
      state.selectedRatingReviewData.categories.push({ id: payload.id, subcategories: [] });
    },
    removeCategory({ selectedRatingReviewData: form }, { payload }: PayloadAction<{ id: Id }>) {
      form.categories = form.categories.filter(({ id }) => id !== payload.id);
    },
    addSubcategory(state, { payload }: SubcategoryChoice) {
      findCategory(state, payload.categoryId)?.subcategories.push({ id: payload.itemId });
    },
    removeSubcategory(state, { payload }: SubcategoryChoice) {
      const category = findCategory(state, payload.categoryId);
      if (!category) return;
      category.subcategories = category.subcategories.filter(({ id }) => id !== payload.itemId);
    },
    addReviewText({ selectedRatingReviewData: form }, { payload }: PayloadAction<string>) {
      form.review = payload;
    },
    submitReview(state) {
      state.loader = true;
    },
    submitReviewSuccess(state, { payload }: PayloadAction<SavedReview>) {
      const { title, subTitle, imageUrl } = payload;
      state.loader = false;
      state.savedReviewData = { title, subTitle, imageUrl };
      state.isReviewAlreadySaved = true;
    },
    submitReviewFail(state) {
      state.loader = false;
    },
    /** Clears everything, so that nothing from one stay is sent for the next. */
    clearRatingReviewData: () => initialState,
  },
});

export const {
  addCategory,
  addReviewText,
  addSubcategory,
  changeRating,
  clearRatingReviewData,
  fetchReviewForm,
  fetchReviewFormFailure,
  fetchReviewFormSuccess,
  removeCategory,
  removeSubcategory,
  submitReview,
  submitReviewFail,
  submitReviewSuccess,
} = ratingReviewSlice.actions;

export const ratingReducer = ratingReviewSlice.reducer;
