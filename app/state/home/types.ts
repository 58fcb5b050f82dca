import { type ConsumerComps } from '@tarvilo/ui-kit';

/**
 * The home page as the server composes it. Each key is a section, in the order in which they are
 * drawn; the named ones are read outside the home page too.
 */
export interface HomeData {
  quickSearch?: {
    title?: string;
    subTitle?: string;
    nearMe?: boolean;
    cities?: ConsumerComps.QuickSearchCity[];
  };
  brands?: { data: ConsumerComps.BrandCard[] };
  helplinenumber?: string;
  footerMsg?: string;
  defaultMinGuests?: number | null;
  defaultMaxGuests?: number | null;
  /** Until this hour of the night the day before can still be booked. */
  graceBookingHour?: number;
  [section: string]: unknown;
}

export interface SearchCity {
  id: string;
  name: string;
  lat: number;
  lon: number;
  /** How many hotels there are. */
  hotels: number;
  locality?: string;
}

/** Empty when the server had nothing to say. */
export interface CitiesData {
  popularCities?: SearchCity[];
  allCities?: SearchCity[];
  graceBookingHours?: number;
}

interface BannerBullet {
  title: string;
  subTitle: string;
  contact: string;
  icon: string;
}

/** The terms behind a banner. */
export interface BannerModalData {
  title: string;
  subTitle: string;
  termsTitle: string;
  /** HTML */
  terms: string;
  data: { title: string; bullets: BannerBullet[]; footerNotes?: string[] }[];
}
