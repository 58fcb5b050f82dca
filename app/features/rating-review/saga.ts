import { all, call, put, select } from 'typed-redux-saga';
import { tellFailure } from '#/core/errors/tellFailure';
import { SCREENS } from '#/core/navigation/routes';
import { latestUntil, showFailure } from '#/core/sagas';
import { RatingReviewApi } from './api';
import { selectReviewForm } from './selectors';
import {
  clearRatingReviewData,
  fetchReviewForm,
  fetchReviewFormFailure,
  fetchReviewFormSuccess,
  submitReview,
  submitReviewFail,
  submitReviewSuccess,
} from './slice';

const NOT_SAVED = 'Your review could not be saved';

export function* ratingReviewWatcher() {
  yield* all([
    latestUntil(submitReview, clearRatingReviewData, saveReview),
    latestUntil(fetchReviewForm, clearRatingReviewData, loadForm),
  ]);
}

function* loadForm(action: ReturnType<typeof fetchReviewForm>) {
  const { hash = '', url } = action.payload;
  try {
    const { data } = url
      ? yield* call(RatingReviewApi.fetchForm, url)
      : yield* call(RatingReviewApi.fetchFormOfLink, hash);
    yield* put(fetchReviewFormSuccess(data));
  } catch (error) {
    yield* put(fetchReviewFormFailure());
    yield* showFailure(error, SCREENS.RATING_REVIEW, action);
  }
}

function* saveReview() {
  try {
    const form = yield* select(selectReviewForm);
    const { data } = yield* call(RatingReviewApi.saveReview, form);
    yield* put(submitReviewSuccess(data));
  } catch (error) {
    yield* put(submitReviewFail());
    tellFailure(error, NOT_SAVED);
  }
}
