import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { call, put, takeLatest } from 'typed-redux-saga';
import { tellFailure } from '#/core/errors/tellFailure';
import { SubscribeDealAPI } from './api';

interface SubscribeDealState {
  /** The server has taken the address. */
  showSuccessModal: boolean;
  /** What it said, with HTML. */
  modalMessage: string;
}

const initialState: SubscribeDealState = { showSuccessModal: false, modalMessage: '' };

/** Lives in the sheet: the next opening starts with the form again. */
export const subscribeDealSlice = createSlice({
  name: 'subscribeDeal',
  initialState,
  reducers: {
    subscribeDeal(_state, _: PayloadAction<{ email: string }>) {},
    subscribeDealSuccess(state, { payload }: PayloadAction<string | undefined>) {
      state.showSuccessModal = true;
      state.modalMessage = payload ?? '';
    },
  },
});

export const { subscribeDeal } = subscribeDealSlice.actions;
const { subscribeDealSuccess } = subscribeDealSlice.actions;

export function* subscribeDealSaga() {
  yield* takeLatest(subscribeDeal, subscribe);
}

function* subscribe({ payload }: ReturnType<typeof subscribeDeal>) {
  try {
    const { message } = yield* call(SubscribeDealAPI.subscribeDeals, payload.email);
    yield* put(subscribeDealSuccess(message));
  } catch (error) {
    tellFailure(error);
  }
}
