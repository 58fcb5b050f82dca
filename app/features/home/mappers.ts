import { DateFormat } from '@tarvilo/base';
import { type BookingProps, type ConsumerComps } from '@tarvilo/ui-kit';
import { Utils } from '#/core/constants';
import { count, fit, maybe, needed, optional, text } from '#/lib/api/fit';
import {
  type CitiesData,
  type HomeData,
  homeSettings,
  type SearchCity,
  searchCity,
} from '#/state/home/types';

type HomeBooking = BookingProps['data'][number] & { checkIn?: string; checkOut?: string };

type BrandRecord = ConsumerComps.BrandCard &
  Partial<Record<(typeof unusedOfBrand)[number], string>>;

/** The home page as the server sends it. */
export interface HomeReply extends HomeData {
  bookings?: { title: string; data: HomeBooking[] };
  brands?: { data?: BrandRecord[] };
  footer?: { msg?: string };
}

const list = optional({ data: [{}] });
/**
 * Checks only the data that is used outside the sections, because each section checks its own data.
 */
const page = needed(
  optional({
    quickSearch: optional({ cities: [{}] }),
    deals: list,
    brands: optional({ data: [optional({ bullets: [{}] })] }),
    bookings: list,
    footer: optional({ msg: text }),
    helplinenumber: text,
    ...homeSettings,
  }),
);

const cities = {
  popularCities: [searchCity],
  allCities: [searchCity],
  graceBookingHours: maybe(count),
};

// The app stores the home page on the phone. These parts are left out, because only other clients
// show them.
const unusedOfBrand = ['image', 'brandImage', 'brandLogo', 'name', 'desc'] as const;
const unusedSections = [
  'recentProperties',
  'disruptionAlerts',
  'bannerDisruptionAlert',
  'reviews',
  'footer',
  'redirect',
  'metaContent',
  'bookingWindow',
  'alert',
  'imageCarouselWidget1',
  'imageCarouselWidget2',
  'imageCarouselWidget3',
  'carouselWidget2',
  'carouselWidget3',
];

/** Keeps the order of the keys, because it is the order of the sections on the page. */
export function homeMapper(reply: HomeReply): HomeData {
  const home = fit(page, reply) as HomeReply;
  const { quickSearch, deals, brands, bookings, footer } = home;
  if (quickSearch?.cities) {
    quickSearch.cities = quickSearch.cities.map((city) => ({ ...city, id: city.name }));
  }
  if (deals?.data) deals.data = deals.data.map((deal) => ({ ...deal, id: deal.url }));
  if (brands?.data) brands.data = brands.data.map(mapBrand);
  if (bookings?.data) bookings.data = bookings.data.map(mapBooking);
  if (footer?.msg) home.footerMsg = footer.msg;
  for (const name of unusedSections) delete home[name];
  return home;
}

function mapBrand(record: BrandRecord) {
  const brand = { ...record };
  for (const field of unusedOfBrand) delete brand[field];
  brand.bullets = record.bullets?.map((bullet) => ({ ...bullet, id: bullet.icon }));
  return brand;
}

const mapBooking = ({ checkIn, checkOut, ...booking }: HomeBooking) => ({
  ...booking,
  checkIn: Utils.formatDate(checkIn, DateFormat.API_FORMAT),
  checkOut: Utils.formatDate(checkOut, DateFormat.API_FORMAT),
  ...Utils.getFormattedDisplayDate(checkIn, checkOut),
});

export function citiesMapper(reply: unknown): CitiesData {
  const { popularCities, allCities, graceBookingHours } = fit(cities, reply);
  return {
    graceBookingHours,
    popularCities: popularCities.map(mapCity),
    allCities: allCities.map(mapCity),
  };
}

const mapCity = ({ name, lat, lon, hotels, locality }: Omit<SearchCity, 'id'>): SearchCity => ({
  id: name,
  name,
  lat,
  lon,
  hotels,
  locality,
});
