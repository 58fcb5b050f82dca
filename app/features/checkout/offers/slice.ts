import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { type PageError } from '#/state/app/slice';
import { type PaymentOffer, type PropertyPrice } from '#/state/property/types';

export interface ListedOffer extends PaymentOffer {
  categorySubTitle?: string;
}

interface OffersState {
  /** The offers, grouped by the title of their category. */
  offersList: Record<string, ListedOffer[]>;
  loading: boolean;
  error?: PageError;
}

const initialState: OffersState = { offersList: {}, loading: false };

/** The state of the offers page. Each open offers page has its own store. */
export const offersSlice = createSlice({
  name: 'offers',
  initialState,
  reducers: {
    fetchOffer(
      state,
      _: PayloadAction<Pick<PropertyPrice, 'orderId' | 'couponDetails' | 'initialCouponDetails'>>,
    ) {
      state.loading = true;
      state.error = undefined;
    },
    fetchOfferSuccess(state, { payload }: PayloadAction<{ result: OffersState['offersList'] }>) {
      state.offersList = payload.result;
      state.loading = false;
    },
    fetchOfferFailure(state, { payload }: PayloadAction<PageError>) {
      state.loading = false;
      state.error = payload;
    },
  },
});

export const { fetchOffer, fetchOfferFailure, fetchOfferSuccess } = offersSlice.actions;
