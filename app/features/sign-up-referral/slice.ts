import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { type InviteDetails } from './api';

interface SignUpReferralState {
  isLoading: boolean;
  inviteDetails: InviteDetails;
  isCreateReferralLoading: boolean;
}

declare module '#/state/store/rootState' {
  interface RootState {
    signUpReferralReducer: SignUpReferralState;
  }
}

const initialState: SignUpReferralState = {
  isLoading: false,
  inviteDetails: { name: '', referralCode: '', discount: 0, detailsTitle: '', details: [] },
  isCreateReferralLoading: false,
};

const signUpReferralSlice = createSlice({
  name: 'signUpReferral',
  initialState,
  reducers: {
    /** Gets the code of the link. */
    fetchInviteDetailsStart(state, _: PayloadAction<string>) {
      state.isLoading = true;
    },
    fetchInviteDetailsSuccess(state, { payload }: PayloadAction<InviteDetails>) {
      state.isLoading = false;
      state.inviteDetails = payload;
    },
    fetchInviteDetailsFailure(state) {
      state.isLoading = false;
    },
    /** Gets the code of the invitation. */
    callCreateReferralStart(state, _: PayloadAction<string>) {
      state.isCreateReferralLoading = true;
    },
    createReferralSuccess(state) {
      state.isCreateReferralLoading = false;
    },
    createReferralFailure(state) {
      state.isCreateReferralLoading = false;
    },
    leaveInvitation: () => initialState,
  },
});

export const {
  callCreateReferralStart,
  createReferralFailure,
  createReferralSuccess,
  fetchInviteDetailsFailure,
  fetchInviteDetailsStart,
  fetchInviteDetailsSuccess,
  leaveInvitation,
} = signUpReferralSlice.actions;

export const signUpReferralReducer = signUpReferralSlice.reducer;
