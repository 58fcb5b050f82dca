import { createAction, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { type ConsumerComps } from '@tarvilo/ui-kit';
import { count, text } from '#/lib/api/fit';
import { dropStoredAnswers } from '../app/slice';
import { toggleLoggedIn } from '../profile/slice';
import { persistSlice } from '../store/persistSlice';
import {
  type BannerModalData,
  type CitiesData,
  type HomeData,
  homeSettings,
  type SearchCity,
  searchCity,
} from './types';

/** The home page shows this entry before the cities of the quick searches. */
export const nearYou = { name: 'Near You', img: '', icon: '' };

interface HomeState {
  homeData?: HomeData;
  homeDataLoading: boolean;
  /**
   * True if a guest has signed in since the page was loaded. Then the page does not contain the
   * guest's trips.
   */
  isOutdated: boolean;
  /** The phone number of the helpline. */
  tarvContactNo?: string;
  /** Quick searches. The first one is "Near You", not a city. */
  popularCities: ConsumerComps.QuickSearchCity[];
  searchPopularCities?: SearchCity[];
  searchAllCities?: SearchCity[];
  defaultMinGuests: number | null;
  /** Not read anywhere yet. */
  maxGuestsAllowed: number;
  /** Not read anywhere yet. */
  graceBookingHour?: number;
  /** The path of the terms that were requested last. */
  bannerPath?: string;
  bannerModalData: BannerModalData | null;
  bannerHasError: boolean;
}

declare module '../store/rootState' {
  interface RootState {
    homeReducer: HomeState;
  }
}

const initialState: HomeState = {
  homeDataLoading: false,
  isOutdated: false,
  tarvContactNo: '',
  popularCities: [],
  searchPopularCities: [],
  searchAllCities: [],
  defaultMinGuests: null,
  maxGuestsAllowed: 24,
  graceBookingHour: 0,
  bannerModalData: null,
  bannerHasError: false,
};

const homeSlice = createSlice({
  name: 'home',
  initialState,
  reducers: {
    fetchHomeData(state) {
      state.homeDataLoading = true;
    },
    dataFetchingSucceeded(state, { payload }: PayloadAction<HomeData>) {
      state.homeDataLoading = false;
      state.isOutdated = false;
      state.homeData = payload;
      state.tarvContactNo = payload.helplinenumber;
      state.popularCities = [nearYou, ...(payload.quickSearch?.cities ?? [])];
      state.defaultMinGuests = Number(payload.defaultMinGuests) || state.defaultMinGuests;
      state.maxGuestsAllowed = Number(payload.defaultMaxGuests) || state.maxGuestsAllowed;
    },
    dataFetchingFailed(state) {
      state.homeDataLoading = false;
    },
    updateCitiesData(state, { payload }: PayloadAction<CitiesData>) {
      state.searchPopularCities = payload.popularCities;
      state.searchAllCities = payload.allCities;
      state.graceBookingHour = payload.graceBookingHours;
    },
    /** Loads the terms of a banner. The payload is their path on the server. */
    fetchBannerModal(state, { payload }: PayloadAction<string>) {
      state.bannerHasError = false;
      if (payload !== state.bannerPath) state.bannerModalData = null;
      state.bannerPath = payload;
    },
    fetchBannerModalSucceeded(state, { payload }: PayloadAction<BannerModalData>) {
      state.bannerModalData = payload;
    },
    fetchBannerModalFailed(state) {
      state.bannerHasError = true;
    },
  },
  extraReducers: (builder) => {
    builder.addCase(dropStoredAnswers, () => initialState);
    builder.addCase(toggleLoggedIn, (state, { payload: isLoggedIn }) => {
      state.isOutdated = isLoggedIn;
      // The next guest on this phone must not see the bookings of the guest who signed out.
      if (!isLoggedIn) delete state.homeData?.bookings;
    });
  },
});

export const {
  dataFetchingFailed,
  dataFetchingSucceeded,
  fetchBannerModal,
  fetchBannerModalFailed,
  fetchBannerModalSucceeded,
  fetchHomeData,
  updateCitiesData,
} = homeSlice.actions;

// The buttons of a booking on the home page. The payload is the server's path for the button.
export const payBooking = createAction<string>('home/payBooking');
export const sendInvoice = createAction<string>('home/sendInvoice');
export const contactGDO = createAction<string>('home/contactGDO');
export const openMapLink = createAction<string>('home/openMapLink');

export const homeReducer = persistSlice(
  'home',
  {
    popularCities: [{}],
    tarvContactNo: text,
    homeData: homeSettings,
    searchPopularCities: [searchCity],
    searchAllCities: [searchCity],
    defaultMinGuests: count,
    maxGuestsAllowed: count,
  },
  homeSlice.reducer,
);
