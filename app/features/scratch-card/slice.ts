/*
 * Holds the list of cards, the number of the next page, the loading flag and the id of a refused
 * card. The saga puts the success and failure actions after its requests, and the reducers turn
 * them into state. The state type is also merged into `RootState`, so the store has to register
 * the reducer under the key `scratchCardReducer`.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { type RealizeReply } from './api';
import { type ScratchCardList } from './types';

interface ScratchCardState {
  isLoading: boolean;
  /** The id of the last card that could not be opened. */
  refusedCard?: string;
  data: ScratchCardList;
  /** The next page to load. */
  pageNo: number;
}

declare module '#/state/store/rootState' {
  interface RootState {
    scratchCardReducer: ScratchCardState;
  }
}

const initialState: ScratchCardState = {
  isLoading: true,
  data: {
    earnScratchCards: { title: '', details: [] },
    scratchCardTypes: { title: '', details: [] },
    scratchCards: [],
    totalCount: 0,
  },
  pageNo: 1,
};

const scratchCardSlice = createSlice({
  name: 'scratchCard',
  initialState,
  reducers: {
    fetchScratchCardList(state) {
      state.isLoading = true;
    },
    fetchScratchCardListSuccess(
      state,
      { payload }: PayloadAction<{ scratchCardsData: ScratchCardList; pageNo: number }>,
    ) {
      state.isLoading = false;
      state.data = payload.scratchCardsData;
      state.pageNo = payload.pageNo;
    },
    /** The payload is the id of the card. */
    callRealizeScratchCard(state, _: PayloadAction<string>) {
      // Without this, a second refusal of the same card would leave the state unchanged and nobody
      // could notice it.
      state.refusedCard = undefined;
    },
    /** Replaces the scratched card with the server's record, which contains the prize. */
    realizeScratchCardSuccess({ data }, { payload }: PayloadAction<RealizeReply>) {
      const opened = payload.data.scratchCard;
      // Cards are matched by id, so the order stays the same and an unknown id changes nothing.
      // `isScratched` is set here whatever the reply says.
      data.scratchCards = data.scratchCards.map((card) =>
        card.transactionId === opened.transactionId ? { ...opened, isScratched: true } : card,
      );
    },
    realizeScratchCardFailure(state, { payload }: PayloadAction<string>) {
      state.refusedCard = payload;
    },
    // Also forgets the refused card and goes back to page 1.
    resetScratchCardsData: () => initialState,
  },
});

export const {
  callRealizeScratchCard,
  fetchScratchCardList,
  fetchScratchCardListSuccess,
  realizeScratchCardFailure,
  realizeScratchCardSuccess,
  resetScratchCardsData,
} = scratchCardSlice.actions;

export const scratchCardReducer = scratchCardSlice.reducer;
