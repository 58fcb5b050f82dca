import { Strings } from '#/core/constants';
import { type AutoSuggestion, getPosition } from '#/lib/places/suggestions';
import {
  type CurrentSearch,
  ProductSearchType,
  type SearchPlaceData,
  type SearchUpdatePayload,
} from '#/state/search/types';

const { CITY, GAS, NEAR_YOU, POPULAR_CITY, PROPERTY, QUICK, SEARCH, TAS } = ProductSearchType;

export interface SearchedPlace extends CurrentSearch {
  /** What the search card calls it. */
  title: string;
}

/**
 * The place that was picked, or that of a record which is searched again. `found` is what only the
 * device or the maps vendor could tell about it.
 */
export function getSearchedPlace(
  search: SearchUpdatePayload,
  found: SearchPlaceData,
): SearchedPlace | undefined {
  switch (search.type) {
    case SEARCH: {
      const { type, data } = search._city;
      return withTitle(type, { ...data, ...found });
    }
    case PROPERTY: {
      const { enty, description, turl } = search._city;
      const place = getPlace(search._city);
      return withTitle(PROPERTY, { ...search.tasTracking, ...place, enty, description, turl });
    }
    case TAS:
      return withTitle(TAS, { ...search.tasTracking, ...getPlace(search._city) }, search._city);
    case GAS: {
      const { city, latitude, longitude } = found;
      return withTitle(GAS, { city, locality: search._city.primaryText, latitude, longitude });
    }
    case NEAR_YOU:
      return withTitle(NEAR_YOU, found);
    case QUICK:
      return withTitle(QUICK, { city: search._city.city });
    case CITY:
    case POPULAR_CITY: {
      const { name, lat, lon, locality } = search._city;
      return withTitle(search.type, { city: name, latitude: lat, longitude: lon, locality });
    }
  }
}

function getPlace(row: AutoSuggestion) {
  return { city: row.city, locality: row.locality, ...getPosition(row) };
}

const titles: Partial<Record<ProductSearchType, (place: SearchPlaceData) => string | undefined>> = {
  [PROPERTY]: getOwnTitle,
  [TAS]: getOwnTitle,
  [GAS]: ({ locality }) => locality,
  [NEAR_YOU]: () => Strings.NEARBY_TITLE,
  [QUICK]: ({ city }) => city,
  [CITY]: ({ city }) => city,
};

/** Kinds of search that are stored under the name of another. */
const storedKinds: Record<string, ProductSearchType | undefined> = {
  Property: PROPERTY,
  [POPULAR_CITY]: CITY,
};

/** Only the kinds of search with a title stand for a place. */
function withTitle(
  kind: ProductSearchType | undefined,
  data: SearchPlaceData,
  described: SearchPlaceData = data,
): SearchedPlace | undefined {
  const type = kind && (storedKinds[kind] ?? kind);
  const getTitle = type && titles[type];
  if (!getTitle) return undefined;
  const { locality, description, city = '' } = described;
  return { type, data, title: getTitle(described) || locality || description || city };
}

/** Places that guests know by their own name. All others go by the part of the city they lie in. */
const namedKinds = [
  'business_park',
  'Business Park',
  'property',
  'Property',
  'metro_station',
  'Metro Station',
  'railway_station',
  'Railway Station',
  'airport',
  'Airport',
  'hospital',
  'Hospital',
];

function getOwnTitle({ enty = '', description, locality }: SearchPlaceData) {
  return namedKinds.includes(enty) ? description : locality;
}
