import { all, call, put, select } from 'typed-redux-saga';
import { tellFailure } from '#/core/errors/tellFailure';
import { latestUntil } from '#/core/sagas';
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

const NOT_LOADED = 'Your review could not be loaded';
const NOT_SAVED = 'Your review could not be saved';

export function* ratingReviewWatcher() {
  yield* all([
    latestUntil(submitReviewReducer, clearRatingReviewData, saveReview),
    latestUntil(hitReviewApiWithHash, clearRatingReviewData, loadForm),
  ]);
}

function* loadForm({ payload: { hash = '', url } }: ReturnType<typeof hitReviewApiWithHash>) {
  try {
    const { data } = url
      ? yield* call(RatingReviewApi.hitReviewApiWithBookingId, url)
      : yield* call(RatingReviewApi.hitReviewApiWithHash, hash);
    yield* put(hitReviewApiSuccess(data));
  } catch (error) {
    yield* put(hitReviewApiFailure(tellFailure(error, NOT_LOADED)));
  }
}

function* saveReview() {
  try {
    const form = yield* select(selectedReviewData);
    const { data } = yield* call(RatingReviewApi.submitReviewApi, form);
    yield* put(submitReviewSuccess(data));
  } catch (error) {
    yield* put(submitReviewFail(tellFailure(error, NOT_SAVED)));
  }
}
