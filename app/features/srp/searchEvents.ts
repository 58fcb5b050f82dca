/*
 * Sends analytics events for a finished search and for a changed filter. Each exported function
 * takes the search record and passes its fields on under the names that the events use. The stay
 * fields come from describeStay, so dates and currency look the same in both events that use it.
 * The event for a search without hotels sends only the plain dates, without currency or date
 * objects.
 */
import {
  FilterSelected,
  onResultOnSearchingHotels,
  SrpSearchedHotels,
} from '#/core/analytics/searchEvents';
import { Utils } from '#/core/constants';
import { type SearchCardRecord } from '#/state/search/types';
import { type SrpFilters } from './types';

export function reportSearch(search: SearchCardRecord, hasResults: boolean) {
  // A search without data is still reported, with city and coordinates undefined.
  const { city, latitude, longitude } = search.data ?? {};
  const { checkIn: checkin_date, checkOut: checkout_date, guests, type } = search;
  if (hasResults) {
    SrpSearchedHotels({ city, type, ...describeStay(search), latitude, longitude });
  } else {
    onResultOnSearchingHotels({
      search_text: city,
      checkin_date,
      checkout_date,
      guests,
      latitude,
      longitude,
    });
  }
}

/**
 * Without a price filter, price_range stays undefined. Prices of 900 and 5000 give "900-5000".
 */
export function reportFilterChange(search: SearchCardRecord, filters: SrpFilters) {
  const { label, status, price } = filters;
  FilterSelected({
    city: search.data?.city,
    ...describeStay(search),
    filter_label: label,
    status,
    price_range: price && `${price.minPrice}-${price.maxPrice}`,
  });
}

function describeStay({ checkIn, checkOut, guests }: SearchCardRecord) {
  return {
    checkin_date: checkIn,
    checkout_date: checkOut,
    guests,
    currency: 'INR',
    checkin_obj: toDateObject(checkIn),
    checkout_obj: toDateObject(checkOut),
  };
}

/** The engagement service recognises dates by this prefix. */
const toDateObject = (day = '') => `$D_${Utils.convertDateToEpoch(day)}`;
