/*
 * Holds the invitation that the referral page shows and whether it is still loading. The two start
 * actions carry a code for the sagas, the success action stores the answer, and leaving restores
 * the initial state.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { type InviteDetails } from './api';

interface SignUpReferralState {
  isLoading: boolean;
  inviteDetails: InviteDetails;
}

/**
 * Merges this slice's key into the shared `RootState` type, so that selectors can read it.
 */
declare module '#/state/store/rootState' {
  interface RootState {
    signUpReferralReducer: SignUpReferralState;
  }
}

const initialState: SignUpReferralState = {
  isLoading: true,
  inviteDetails: { name: '', referralCode: '', discount: 0, detailsTitle: '', details: [] },
};

const signUpReferralSlice = createSlice({
  name: 'signUpReferral',
  initialState,
  reducers: {
    /** The payload is the code in the link. */
    fetchInviteDetailsStart(state, _: PayloadAction<string>) {
      // Only a successful load or a reset replaces the details, and only success sets this flag to
      // false.
      state.isLoading = true;
    },
    fetchInviteDetailsSuccess(state, { payload }: PayloadAction<InviteDetails>) {
      state.isLoading = false;
      state.inviteDetails = payload;
    },
    /** The payload is the code of the invitation. */
    callCreateReferralStart(_state, _: PayloadAction<string>) {},
    leaveInvitation: () => initialState,
  },
});

export const {
  callCreateReferralStart,
  fetchInviteDetailsStart,
  fetchInviteDetailsSuccess,
  leaveInvitation,
} = signUpReferralSlice.actions;

export const signUpReferralReducer = signUpReferralSlice.reducer;
