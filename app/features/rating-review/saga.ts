import { all, call, put, select } from 'typed-redux-saga';
import { tellFailure } from '#/core/errors/tellFailure';
import { SCREENS } from '#/core/navigation/routes';
import { latestUntil, showFailure } from '#/core/sagas';
import { RatingReviewApi } from './api';
import { selectedReviewData } from './selectors';
import {
  clearRatingReviewData,
  hitReviewApiFailure,
  hitReviewApiSuccess,
  hitReviewApiWithHash,
  submitReviewFail,
  submitReviewReducer,
  submitReviewSuccess,
} from './slice';

const NOT_SAVED = 'Your review could not be saved';

export function* ratingReviewWatcher() {
  yield* all([
    latestUntil(submitReviewReducer, clearRatingReviewData, saveReview),
    latestUntil(hitReviewApiWithHash, clearRatingReviewData, loadForm),
  ]);
}

function* loadForm(action: ReturnType<typeof hitReviewApiWithHash>) {
  const { hash = '', url } = action.payload;
  try {
    const { data } = url
      ? yield* call(RatingReviewApi.hitReviewApiWithBookingId, url)
      : yield* call(RatingReviewApi.hitReviewApiWithHash, hash);
    yield* put(hitReviewApiSuccess(data));
  } catch (error) {
    yield* put(hitReviewApiFailure());
    yield* showFailure(error, SCREENS.RATING_REVIEW, action);
  }
}

function* saveReview() {
  try {
    const form = yield* select(selectedReviewData);
    const { data } = yield* call(RatingReviewApi.submitReviewApi, form);
    yield* put(submitReviewSuccess(data));
  } catch (error) {
    yield* put(submitReviewFail());
    tellFailure(error, NOT_SAVED);
  }
}
