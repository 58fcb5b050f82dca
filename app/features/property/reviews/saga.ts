import { logError, Toast } from '@tarvilo/base';
import { call, put, select, takeLatest } from 'typed-redux-saga';
import { ReviewAPI } from './api';
import {
  getReviewsData,
  getReviewsDataFailure,
  getReviewsDataSuccess,
  type ReviewsState,
  updateReviewsData,
} from './slice';

/** Runs in the store of the reviews screen. */
export function* _guestReviewsWatcher() {
  yield* takeLatest(getReviewsData, _getReviewsDataSaga);
}

function* _getReviewsDataSaga({ payload }: ReturnType<typeof getReviewsData>) {
  try {
    const { hasMoreData, pageToLoad } = yield* select((state: ReviewsState) => state);
    const { data } = yield* call(ReviewAPI.fetchReviews, payload.propertyId, pageToLoad);
    if (pageToLoad === 1) yield* put(getReviewsDataSuccess(data));
    else if (hasMoreData) yield* put(updateReviewsData(data));
  } catch (error) {
    logError('The reviews could not be loaded', error);
    Toast.show('Something went wrong', true);
    yield* put(getReviewsDataFailure());
  }
}
