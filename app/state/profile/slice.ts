import { createAction, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { flag, optional } from '#/lib/api/fit';
import { bookingChanged } from '../booking/slice';
import { persistSlice } from '../store/persistSlice';
import { type EntryPoint, profile, type UserData } from './types';

interface ProfileState {
  /** True if a guest is signed in. The session itself is a cookie from the server. */
  isLoggedIn: boolean;
  userData: UserData;
  entryPoints: EntryPoint[];
  /** True if the guest has entered a name. */
  isProfileComplete: boolean;
  isLoading: boolean;
  /**
   * True if `userData` was loaded since the app started, and neither the session nor a booking has
   * changed since.
   */
  isProfileDataFetched: boolean;
}

declare module '../store/rootState' {
  interface RootState {
    profileReducer: ProfileState;
  }
}

const initialState: ProfileState = {
  isLoggedIn: false,
  userData: {},
  entryPoints: [],
  isProfileComplete: false,
  isLoading: false,
  isProfileDataFetched: false,
};

function setWhatsAppOptIn({ userData }: ProfileState, { payload }: PayloadAction<boolean>) {
  if (userData.whatsAppStatus) userData.whatsAppStatus.optIn = payload;
}

const profileSlice = createSlice({
  name: 'profile',
  initialState,
  reducers: {
    toggleLoggedIn(state, { payload }: PayloadAction<boolean>) {
      state.isLoggedIn = payload;
      state.isProfileDataFetched = false;
    },
    updateUserData(
      state,
      { payload }: PayloadAction<{ userData: UserData; entryPoints: EntryPoint[] }>,
    ) {
      const { firstName, lastName } = payload.userData;
      if (firstName && lastName) state.isProfileComplete = true;
      state.userData = payload.userData;
      state.entryPoints = payload.entryPoints;
      state.isLoading = false;
      state.isProfileDataFetched = true;
    },
    /** With `isQuiet`, a failure shows no message, because the guest did not start this request. */
    getUserDetail(state, _: PayloadAction<{ isQuiet: boolean } | undefined>) {
      state.isLoading = true;
    },
    getProfileLandingData(state, _: PayloadAction<{ isQuiet: boolean } | undefined>) {
      state.isLoading = true;
    },
    getUserDataFailed(state) {
      state.isLoading = false;
      state.isProfileDataFetched = false;
    },
    updateIsProfileComplete(state, { payload }: PayloadAction<boolean>) {
      state.isProfileComplete = payload;
    },
    toggleWhatsAppOptStatus: setWhatsAppOptIn,
    /** Moves the switch immediately. Then the profile saga sends the change to the server. */
    optWhatsApp: setWhatsAppOptIn,
    /** The guest stays signed in until the server has answered. */
    logoutUser() {},
    resetProfileState: () => initialState,
  },
  extraReducers: (builder) => {
    // A booking may have used credits, and a cancellation may have returned some.
    builder.addCase(bookingChanged, (state) => {
      state.isProfileDataFetched = false;
    });
  },
});

export const {
  getProfileLandingData,
  getUserDataFailed,
  getUserDetail,
  logoutUser,
  optWhatsApp,
  resetProfileState,
  toggleLoggedIn,
  toggleWhatsAppOptStatus,
  updateIsProfileComplete,
  updateUserData,
} = profileSlice.actions;

/** For slices that greet a guest who has just signed in. */
export const guestSignedIn = createAction<{ showWelcomeScreen: boolean }>('profile/guestSignedIn');

/**
 * The server has sent a guest's data. If nobody is signed in, the server still has a session of
 * this guest.
 */
export const guestRecognised = createAction('profile/guestRecognised');

export const profileReducer = persistSlice(
  'profile',
  {
    isLoggedIn: flag,
    isProfileComplete: flag,
    entryPoints: profile.entryPoints,
    userData: optional(profile),
  },
  profileSlice.reducer,
);
