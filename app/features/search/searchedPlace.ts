import { Strings } from '#/core/constants';
import { type AutoSuggestion, getPosition, isProperty } from '#/lib/places/suggestions';
import {
  ProductSearchType,
  type SearchedPlace,
  type SearchPlaceData,
  type SearchUpdatePayload,
} from '#/state/search/types';

const { CITY, GAS, NEAR_YOU, POPULAR_CITY, PROPERTY, QUICK, SEARCH, TAS } = ProductSearchType;

/**
 * Returns the picked place, or the place of a search that is repeated. `found` is the position of
 * the place, if it had to be looked up.
 */
export function getSearchedPlace(
  search: SearchUpdatePayload,
  found: SearchPlaceData,
): SearchedPlace | undefined {
  switch (search.type) {
    case SEARCH: {
      const { type, data = {}, cardSearchTitle } = search._city;
      // Older records may spell the type of a hotel differently.
      const kind = isProperty(type) ? PROPERTY : type;
      return kind && toPlace(kind, found.latitude ? found : data, cardSearchTitle);
    }
    case PROPERTY: {
      const { enty, description, turl } = search._city;
      const place = getPlace(search._city);
      const data = { ...search.tasTracking, ...place, enty, description, turl };
      return toPlace(PROPERTY, data, description);
    }
    case TAS: {
      const data = { ...search.tasTracking, ...getPlace(search._city) };
      return toPlace(TAS, data, getOwnTitle(search._city));
    }
    case GAS: {
      const { city, latitude, longitude } = found;
      const { primaryText } = search._city;
      return toPlace(GAS, { city, locality: primaryText, latitude, longitude }, primaryText);
    }
    case NEAR_YOU:
      return toPlace(NEAR_YOU, found, Strings.NEARBY_TITLE);
    case QUICK:
      return toPlace(QUICK, { city: search._city.city });
    case CITY:
    case POPULAR_CITY: {
      const { name, lat, lon, locality } = search._city;
      return toPlace(CITY, { city: name, latitude: lat, longitude: lon, locality }, name);
    }
  }
}

function getPlace(row: AutoSuggestion) {
  return { city: row.city, locality: row.locality, ...getPosition(row) };
}

const toPlace = (type: ProductSearchType, data: SearchPlaceData, title?: string) => ({
  type,
  data,
  cardSearchTitle: title || data.locality || data.description || data.city || '',
});

/** Places that guests know by name. All other places are named after their part of the city. */
const namedKinds = [
  'business_park',
  'Business Park',
  'metro_station',
  'Metro Station',
  'railway_station',
  'Railway Station',
  'airport',
  'Airport',
  'hospital',
  'Hospital',
];

function getOwnTitle({ enty = '', description, locality }: AutoSuggestion) {
  return (namedKinds.includes(enty) && description) || locality || description;
}
