import { isProperty } from '#/lib/places/suggestions';
import {
  ProductSearchType,
  type SearchCardRecord,
  type SuggestionTracking,
} from '#/state/search/types';

/** A recent search as the previous generation of the app stored it. */
interface LegacyRecentSearch {
  title: string;
  checkIn: string;
  checkOut: string;
  guests?: number;
  lat?: number;
  long?: number;
  cityName?: string;
  localities?: string;
  /** The kind of the place, if the chain's own service had suggested it. */
  enty?: string;
  /** The maps vendor's id of the place. */
  place_id?: string;
  tasTracking?: SuggestionTracking;
}

type Place = Pick<SearchCardRecord, 'type' | 'data'>;

export function upgradeSearchRecords(storedList: string): SearchCardRecord[] {
  const records: LegacyRecentSearch[] = JSON.parse(storedList);
  return records.map((record) => {
    console.log('Taking over a recent search');
    const { title, checkIn, checkOut, guests } = record;
    return {
      cardSearchTitle: title === 'Near You' ? 'Near you' : title,
      checkIn,
      checkOut,
      guests: guests || 2,
      calendarDaysLimit: 365,
      defaultMinGuests: 1,
      withCheckout: false,
      ...upgradePlace(record),
    };
  });
}

function upgradePlace(record: LegacyRecentSearch): Place {
  const { title, lat: latitude, long: longitude, cityName: city, localities: locality } = record;
  const { enty, place_id, tasTracking } = record;
  // If the guest had searched for a hotel, the new search finds hotels near it. The old record
  // contains the hotel's position, but not its page.
  const isHotel = isProperty(enty);
  if (enty && !isHotel) {
    const data = { ...tasTracking, city, latitude, locality, longitude };
    return { type: ProductSearchType.TAS, data };
  }
  if (place_id || isHotel) {
    return { type: ProductSearchType.GAS, data: { latitude, longitude, locality: title } };
  }
  if (title === 'Near You') {
    return { type: ProductSearchType.NEAR_YOU, data: { latitude, longitude } };
  }
  if (city) return { type: ProductSearchType.QUICK, data: { city } };
  return { type: ProductSearchType.CITY, data: { city: title, latitude, longitude } };
}
