/*
 * Connects the scratch card actions to the API and puts the results into the slice. Loading takes
 * the page number from the store, requests that page and stores the number after it. Opening a
 * card sends its id and puts either the server's record or the refused id.
 */
import { call, fork, put, select, takeEvery } from 'typed-redux-saga';
import { tellFailure } from '#/core/errors/tellFailure';
import { SCREENS } from '#/core/navigation';
import { latestUntil, showFailure } from '#/core/sagas';
import { bookingChanged } from '#/state/booking/slice';
import { type RootState } from '#/state/store/rootState';
import { PAGE_LIMIT, ScratchCardApi } from './api';
import {
  callRealizeScratchCard,
  fetchScratchCardList,
  fetchScratchCardListSuccess,
  realizeScratchCardFailure,
  realizeScratchCardSuccess,
  resetScratchCardsData,
} from './slice';

const selectPageNo = (state: RootState) => state.scratchCardReducer.pageNo;

export function* watchScratchCardSaga() {
  // A reset also ends a request that is still running, so a late list does not fill the store
  // again.
  yield* fork(latestUntil, fetchScratchCardList, resetScratchCardsData, fetchScratchCardListSaga);
  // Every card gets its own task, so opening a second card does not cancel the request of the
  // first.
  yield* takeEvery(callRealizeScratchCard, realizeScratchCardSaga);
}

function* fetchScratchCardListSaga(action: ReturnType<typeof fetchScratchCardList>) {
  const page = yield* select(selectPageNo);
  try {
    const { data } = yield* call(ScratchCardApi.fetchScratchCardList, page, PAGE_LIMIT);
    // After page 1 the store holds 2. A failure leaves the number alone, so the next attempt asks
    // for the same page.
    yield* put(fetchScratchCardListSuccess({ scratchCardsData: data, pageNo: page + 1 }));
  } catch (error) {
    yield* showFailure(error, SCREENS.SCRATCH_CARD, action);
  }
}

function* realizeScratchCardSaga({ payload }: ReturnType<typeof callRealizeScratchCard>) {
  try {
    const reply = yield* call(ScratchCardApi.callRealizeScratchCard, payload);
    yield* put(realizeScratchCardSuccess(reply));
    // The home page and the profile show the credits too, so make them load again.
    if (reply.data.scratchCard.type === 'POINTS') yield* put(bookingChanged());
  } catch (error) {
    yield* put(realizeScratchCardFailure(payload));
    tellFailure(error, 'Something went wrong');
  }
}
