import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { call, put, takeLeading } from 'typed-redux-saga';
import { tellFailure } from '#/core/errors/tellFailure';
import { SubscribeDealAPI } from './api';

interface SubscribeDealState {
  isSending: boolean;
  /** True once the server has accepted the address. */
  showSuccessModal: boolean;
  /** Answer of the server, as HTML. */
  modalMessage: string;
}

const initialState: SubscribeDealState = {
  isSending: false,
  showSuccessModal: false,
  modalMessage: '',
};

/** The sheet has its own copy of this state, so it starts with an empty form each time. */
export const subscribeDealSlice = createSlice({
  name: 'subscribeDeal',
  initialState,
  reducers: {
    subscribeDeal(state, _: PayloadAction<{ email: string }>) {
      state.isSending = true;
    },
    subscribeDealSuccess(state, { payload }: PayloadAction<string | undefined>) {
      state.showSuccessModal = true;
      state.modalMessage = payload ?? '';
    },
    subscribeDealFailed(state) {
      state.isSending = false;
    },
  },
});

export const { subscribeDeal } = subscribeDealSlice.actions;
const { subscribeDealFailed, subscribeDealSuccess } = subscribeDealSlice.actions;

export function* subscribeDealSaga() {
  yield* takeLeading(subscribeDeal, subscribe);
}

function* subscribe({ payload }: ReturnType<typeof subscribeDeal>) {
  try {
    const { message } = yield* call(SubscribeDealAPI.subscribeDeals, payload.email);
    yield* put(subscribeDealSuccess(message));
  } catch (error) {
    yield* put(subscribeDealFailed());
    tellFailure(error);
  }
}
