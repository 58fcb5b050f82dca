import { all, call, put, select } from 'typed-redux-saga';
import { sendForGuest } from '#/core/errors/sendForGuest';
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
  const form = yield* select(selectReviewForm);
  const reply = yield* call(() => sendForGuest(RatingReviewApi.saveReview(form), NOT_SAVED));
  yield* put(reply ? submitReviewSuccess(reply.data) : submitReviewFail());
}
