import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { Strings } from '#/core/constants';
import { type LinkQuery } from '#/core/navigation/routes';
import { addHotels } from '#/state/search/hotelList';
import { type HotelSearchResult } from '#/state/search/types';
import { type DealBanner, type DealCity, type DealPage, type DealTemplate } from './types';

interface OfferSrpState {
  loading: boolean;
  /** The page asked for last. Pages count from 1. */
  searchParams: { page: number };
  propertiesList: HotelSearchResult[];
  hasMore: boolean;
  cities: DealCity[];
  pageBanner: DealBanner | null;
  dealDeatils: string;
  dealTemplate: DealTemplate | '';
  dealButtonText: string;
  dealTitle: string;
}

declare module '#/state/store/rootState' {
  interface RootState {
    offerSrpReducer: OfferSrpState;
  }
}

interface DealRequest {
  /** The first one if it is missing. */
  page?: number;
  dealName: string;
  /** What the link brought along. */
  params: LinkQuery;
}

const initialState: OfferSrpState = {
  loading: false,
  searchParams: { page: 1 },
  propertiesList: [],
  hasMore: false,
  cities: [],
  pageBanner: null,
  dealDeatils: '',
  dealTemplate: '',
  dealButtonText: '',
  dealTitle: Strings.OFFER.DEAL,
};

const offerSrpSlice = createSlice({
  name: 'offerSrp',
  initialState,
  reducers: {
    fetchOfferSrpData(state, { payload }: PayloadAction<DealRequest>) {
      state.loading = true;
      state.searchParams.page = payload.page ?? 1;
    },
    fetchOfferSrpDataSuccess(state, { payload }: PayloadAction<DealPage>) {
      const { properties, totalProperties } = payload;
      if (state.searchParams.page === 1) state.propertiesList = [];
      addHotels(state.propertiesList, properties);
      // An empty page is behind the last one, whatever the total says.
      state.hasMore = properties.length > 0 && state.propertiesList.length < totalProperties;
      state.cities = payload.cities;
      state.pageBanner = payload.pageBanner ?? null;
      state.dealDeatils = payload.dealDetails;
      state.dealTemplate = payload.dealTemplate;
      state.dealButtonText = payload.dealButtonText;
      state.dealTitle = payload.dealTitle;
      state.loading = false;
    },
    fetchOfferSrpDataFailed(state) {
      state.loading = false;
      if (state.searchParams.page === 1) state.propertiesList = [];
      // The end of the list asks for the same page again, not for the one after it.
      else state.searchParams.page -= 1;
    },
    resetData: () => initialState,
  },
});

export const { fetchOfferSrpData, fetchOfferSrpDataFailed, fetchOfferSrpDataSuccess, resetData } =
  offerSrpSlice.actions;
export const offerSrpReducer = offerSrpSlice.reducer;
