import { type HotelSearchResult } from '#/state/search/types';

/** How the server wants a deal to be shown. */
export enum DealTemplate {
  TEXT = 'TEXT',
  CITIES = 'CITIES',
  PROPERTIES = 'PROPERTIES',
}

export interface DealCity {
  title: string;
  subTitle?: string;
  imageUrl: string;
  link: string;
}

export interface DealBanner {
  url?: string;
}

/** One page of a deal. */
export interface DealPage {
  dealTemplate: DealTemplate;
  dealTitle: string;
  pageBanner?: DealBanner | null;
  /** HTML */
  dealDetails?: string;
  dealButtonText?: string;
  cities?: DealCity[];
  properties?: HotelSearchResult[];
  /** Over all pages. */
  totalProperties?: number;
}
