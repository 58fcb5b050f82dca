import { type BookingProps, type ConsumerComps } from '@tarvilo/ui-kit';
import { count, type Fitted, needed, optional, text } from '#/lib/api/fit';

export interface Banner extends ConsumerComps.BannerRecord {
  action?: {
    /** "signup", "whatsappOptIn", "serviceGuarantee" or "deeplink". */
    actionType?: string;
    url?: string;
    actionTitle?: string;
  };
}

interface DealList {
  title?: string;
  data?: ConsumerComps.DealCard[];
}

/**
 * A page whose sections the server chooses. Each key is a section, and the page shows the sections
 * in the order of the keys. The app ignores sections that this version does not support.
 */
export interface PageSections {
  bannerSignup?: Banner;
  quickSearch?: {
    title?: string;
    subTitle?: string;
    /** Shows "Near You" before the cities. */
    nearMe?: boolean;
    cities?: ConsumerComps.QuickSearchCity[];
  };
  bookings?: BookingProps;
  deals?: DealList;
  heroDeals?: ConsumerComps.DealCard & { title?: string };
  brands?: { data?: ConsumerComps.BrandCard[] };
  /** The guest already gets deals by mail. */
  subscribed?: boolean;
  [section: string]: unknown;
}

/** The home page, and settings that come with it. */
export interface HomeData extends PageSections {
  helplinenumber?: string;
  footerMsg?: string;
  defaultMinGuests?: number | null;
  defaultMaxGuests?: number | null;
  /** Until this hour of the morning, guests can still book the previous night. */
  graceBookingHour?: number;
}

/**
 * The setting that other pages use. Its type is checked, because the app could not open any hotel
 * with a malformed hour.
 */
export const homeSettings = optional({ graceBookingHour: count });

export const searchCity = {
  name: needed(text),
  ...optional({
    lat: count,
    lon: count,
    /** The number of hotels. */
    hotels: count,
    locality: text,
  }),
};
export type SearchCity = Fitted<typeof searchCity> & { id: string };

/** Empty if the server has sent nothing. */
export interface CitiesData {
  popularCities?: SearchCity[];
  allCities?: SearchCity[];
  graceBookingHours?: number;
}

/** The terms of a banner. */
export const bannerTerms = {
  title: text,
  subTitle: text,
  termsTitle: text,
  /** HTML */
  terms: text,
  data: [
    { title: text, bullets: [{ title: text, subTitle: text, icon: text }], footerNotes: [text] },
  ],
};
export type BannerModalData = Fitted<typeof bannerTerms>;
