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
 * A page as the server composes it. Each key is a section, in the order in which they are drawn.
 * Those that it invents anew are passed over.
 */
export interface PageSections {
  bannerSignup?: Banner;
  quickSearch?: {
    title?: string;
    subTitle?: string;
    /** Offers the surroundings of the guest before the cities. */
    nearMe?: boolean;
    cities?: ConsumerComps.QuickSearchCity[];
  };
  bookings?: BookingProps;
  deals?: DealList;
  heroDeals?: ConsumerComps.DealCard & { title?: string };
  brands?: { data?: ConsumerComps.BrandCard[] };
  /** The guest gets the deals by mail already. */
  subscribed?: boolean;
  [section: string]: unknown;
}

/** The home page, and the settings that come with it. */
export interface HomeData extends PageSections {
  helplinenumber?: string;
  footerMsg?: string;
  defaultMinGuests?: number | null;
  defaultMaxGuests?: number | null;
  /** Until this hour of the night the day before can still be booked. */
  graceBookingHour?: number;
}

/** What pages beside the home page read of its record: with an odd hour no hotel could be opened. */
export const homeSettings = optional({ graceBookingHour: count });

export const searchCity = {
  name: needed(text),
  ...optional({
    lat: count,
    lon: count,
    /** How many there are. */
    hotels: count,
    locality: text,
  }),
};
export type SearchCity = Fitted<typeof searchCity> & { id: string };

/** Empty when the server had nothing to say. */
export interface CitiesData {
  popularCities?: SearchCity[];
  allCities?: SearchCity[];
  graceBookingHours?: number;
}

/** The terms behind a banner. */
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
