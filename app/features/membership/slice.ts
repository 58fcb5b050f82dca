import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import {
  type MembershipLandingData,
  type MembershipTiers,
  type MembershipUserData,
  type PointsInfo,
} from './types';

interface MembershipState {
  isLoading: boolean;
  /** Advantages of the programme. Each `key` is the name of a picture. */
  orvaneUsp: { key: string; value: string }[];
  tiers: MembershipTiers;
  userData: MembershipUserData;
  pointsInfo: PointsInfo[];
}

declare module '#/state/store/rootState' {
  interface RootState {
    membershipReducer: MembershipState;
  }
}

const initialState: MembershipState = {
  isLoading: true,
  orvaneUsp: [],
  tiers: {},
  userData: { data: { title: '', subTitle: '' } },
  pointsInfo: [],
};

const membershipSlice = createSlice({
  name: 'membership',
  initialState,
  reducers: {
    fetchMembershipData(state) {
      state.isLoading = true;
    },
    updateOrvaneData: (_, { payload }: PayloadAction<MembershipLandingData>) => ({
      isLoading: false,
      orvaneUsp: Object.entries(payload.orvaneUsp).map(([key, value]) => ({ key, value })),
      tiers: payload.tiers,
      userData: payload.userData,
      pointsInfo: payload.info,
    }),
  },
});

export const { fetchMembershipData, updateOrvaneData } = membershipSlice.actions;
export const membershipReducer = membershipSlice.reducer;
