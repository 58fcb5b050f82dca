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
import { type RatingDetails } from './types';

const NOT_LOADED = 'Your review could not be loaded';
const NOT_SAVED = 'Your review could not be saved';

export function* ratingReviewWatcher() {
  yield* all([
    latestUntil(submitReviewReducer, clearRatingReviewData, saveReview),
    latestUntil(hitReviewApiWithHash, clearRatingReviewData, loadForm),
  ]);
}

function* loadForm({ payload: { hash, url } }: ReturnType<typeof hitReviewApiWithHash>) {
  try {
    let reply;
    if (hash) reply = yield* call(RatingReviewApi.hitReviewApiWithHash, hash);
    if (url) reply = yield* call(RatingReviewApi.hitReviewApiWithBookingId, url);
    if (!reply?.data?.ratingData) throw new Error('The reply has no form');
    yield* put(hitReviewApiSuccess(reply.data as RatingDetails));
  } catch (error) {
    yield* put(hitReviewApiFailure(tellFailure(error, NOT_LOADED)));
  }
}

function* saveReview() {
  try {
    const form = yield* select(selectedReviewData);
    const { data } = yield* call(RatingReviewApi.submitReviewApi, form);
    if (!data) throw new Error('The reply has no thanks');
    yield* put(submitReviewSuccess(data));
  } catch (error) {
    yield* put(submitReviewFail(tellFailure(error, NOT_SAVED)));
  }
}
