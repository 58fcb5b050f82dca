import { createAction, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { flag, optional } from '#/lib/api/fit';
import { bookingChanged } from '../booking/slice';
import { persistSlice } from '../store/persistSlice';
import { type EntryPoint, profile, type UserData } from './types';

interface ProfileState {
  /** The session itself rides on the cookies of the server. */
  isLoggedIn: boolean;
  userData: UserData;
  entryPoints: EntryPoint[];
  /** The guest has a name. */
  isProfileComplete: boolean;
  isLoading: boolean;
  /** Whether `userData` was loaded in this run, and since the session or a booking has changed. */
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
    /** A quiet request is not asked for by the guest, who hears nothing of its failure. */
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
    /** Moves the switch at once. The profile saga then asks the server. */
    optWhatsApp: setWhatsAppOptIn,
    /** The guest stays signed in until the server has agreed. */
    logoutUser() {},
    resetProfileState: () => initialState,
  },
  extraReducers: (builder) => {
    // Credits may have been spent on a booking, or have come back.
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

/** For slices that greet whoever has just signed in. */
export const guestSignedIn = createAction<{ showWelcomeScreen: boolean }>('profile/guestSignedIn');

/** An answer that signed-out guests get, too, names a guest: the server has a session of theirs. */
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
