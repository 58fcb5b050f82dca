import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { Strings } from '#/core/constants';
import { type LinkQuery } from '#/core/navigation/routes';
import { addHotels } from '#/state/search/hotelList';
import { type HotelSearchResult } from '#/state/search/types';
import { type DealBanner, type DealCity, type DealPage, type DealTemplate } from './types';

export interface Deal {
  loading: boolean;
  /** The page that was requested last, counted from 1. */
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
    /** The deals of all open pages. Each key is the `key` of a page's route. */
    offerSrpReducer: Record<string, Deal>;
  }
}

interface DealRequest {
  route: string;
  /** The page to load, counted from 1. The default is 1. */
  page?: number;
  dealName: string;
  /** The query of the link. */
  params: LinkQuery;
}

export const noDeal: Deal = {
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
  initialState: {} as Record<string, Deal>,
  reducers: {
    fetchOfferSrpData(deals, { payload }: PayloadAction<DealRequest>) {
      const { route, page = 1 } = payload;
      deals[route] = { ...(deals[route] ?? noDeal), loading: true, searchParams: { page } };
    },
    fetchOfferSrpDataSuccess(deals, { payload }: PayloadAction<{ route: string; page: DealPage }>) {
      const deal = deals[payload.route];
      if (!deal) return;
      const { properties, totalProperties, ...texts } = payload.page;
      if (deal.searchParams.page === 1) deal.propertiesList = [];
      addHotels(deal.propertiesList, properties);
      // If the page is empty, there are no more hotels, even if `totalProperties` is higher.
      deal.hasMore = properties.length > 0 && deal.propertiesList.length < totalProperties;
      deal.cities = texts.cities;
      deal.pageBanner = texts.pageBanner ?? null;
      deal.dealDeatils = texts.dealDetails;
      deal.dealTemplate = texts.dealTemplate;
      deal.dealButtonText = texts.dealButtonText;
      deal.dealTitle = texts.dealTitle;
      deal.loading = false;
    },
    fetchOfferSrpDataFailed(deals, { payload: route }: PayloadAction<string>) {
      const deal = deals[route];
      if (!deal) return;
      deal.loading = false;
      if (deal.searchParams.page === 1) deal.propertiesList = [];
      // Go back to the previous number, so that scrolling to the end of the list requests the
      // failed page again.
      else deal.searchParams.page -= 1;
    },
    closeDeal(deals, { payload: route }: PayloadAction<string>) {
      delete deals[route];
    },
  },
});

export const { closeDeal, fetchOfferSrpData, fetchOfferSrpDataFailed, fetchOfferSrpDataSuccess } =
  offerSrpSlice.actions;
export const offerSrpReducer = offerSrpSlice.reducer;
