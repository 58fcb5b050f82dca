import { logError, Toast } from '@tarvilo/base';
import { call, put, select, takeLatest } from 'typed-redux-saga';
import { ReviewAPI } from './api';
import {
  getReviewsData,
  getReviewsDataFailure,
  getReviewsDataSuccess,
  loseNextPage,
  type ReviewsState,
  updateReviewsData,
} from './slice';

/** Runs with the reviews page, which has a store of its own. */
export function* _guestReviewsWatcher() {
  yield* takeLatest(getReviewsData, _getReviewsDataSaga);
}

function* _getReviewsDataSaga({ payload }: ReturnType<typeof getReviewsData>) {
  const { hasMoreData, pageToLoad } = yield* select((state: ReviewsState) => state);
  try {
    const { data } = yield* call(ReviewAPI.fetchReviews, payload.propertyId, pageToLoad);
    if (pageToLoad === 1) yield* put(getReviewsDataSuccess(data));
    else if (hasMoreData) yield* put(updateReviewsData(data));
  } catch (error) {
    logError('The reviews could not be loaded', error);
    if (pageToLoad > 1) {
      yield* put(loseNextPage());
      return;
    }
    Toast.show('Something went wrong', true);
    yield* put(getReviewsDataFailure());
  }
}
