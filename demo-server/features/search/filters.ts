import { readList, readNumber } from '../../http/fields';
import { type ApiRequest } from '../../http/request';
import { pictureAddress } from '../../records/pictures';
import {
  amenities,
  brands,
  type Hotel,
  nightlyPrice,
  policies,
  sameName,
  type Stay,
} from '../../world';

type Entry = { id: string | number; name: string };

/**
 * Filters with several values. With "every", a hotel must have all chosen values. With "some", one
 * of them is enough.
 */
const lists = {
  policies: {
    match: 'every',
    entriesOf: (hotel: Hotel): Entry[] => policies.filter(({ id }) => hotel.policies.includes(id)),
  },
  amenities: {
    match: 'every',
    entriesOf: (hotel: Hotel): Entry[] =>
      amenities.filter(({ id }) => hotel.amenities.includes(id)),
  },
  localities: {
    match: 'some',
    entriesOf: ({ locality }: Hotel): Entry[] => [locality],
  },
  brandType: {
    match: 'some',
    entriesOf: ({ brand }: Hotel): Entry[] => [{ id: brand, name: brand }],
  },
} as const;

type ListName = keyof typeof lists;
const listNames = Object.keys(lists) as ListName[];

export type Filters = Record<ListName, string[]> & {
  minPrice?: number;
  maxPrice?: number;
  maxGuests?: number;
};

export function readFilters(request: ApiRequest): Filters {
  return {
    policies: readList(request, 'policies'),
    amenities: readList(request, 'amenities'),
    // Nearby hotels are outside the chosen localities, so this filter would hide them.
    localities: request.query.get('nearbySearch') === 'true' ? [] : readList(request, 'localities'),
    brandType: readList(request, 'brandType'),
    minPrice: readNumber(request, 'minPrice'),
    maxPrice: readNumber(request, 'maxPrice'),
    maxGuests: readNumber(request, 'maxGuests'),
  };
}

/** The app sends ids, but links from outside may contain names. */
const isMeant = ({ id, name }: Entry, text: string) => text === String(id) || sameName(text, name);

export function fits(hotel: Hotel, filters: Filters, stay: Stay): boolean {
  const { minPrice = 0, maxPrice = Infinity, maxGuests = 0 } = filters;
  const price = nightlyPrice(hotel, stay);
  return (
    price >= minPrice &&
    price <= maxPrice &&
    hotel.roomCapacity >= maxGuests &&
    listNames.every((name) => {
      const { match, entriesOf } = lists[name];
      const has = (text: string) => entriesOf(hotel).some((entry) => isMeant(entry, text));
      return filters[name].length === 0 || filters[name][match](has);
    })
  );
}

/**
 * The choices in the filter sheet. They come from all hotels of the place, even from hotels that
 * the chosen filters hide.
 */
export function filterRecord(request: ApiRequest, hotels: Hotel[], filters: Filters, stay: Stay) {
  const offered = <T extends Entry>(name: ListName, entries: readonly T[]) => {
    const present = new Set(hotels.flatMap(lists[name].entriesOf).map(({ id }) => id));
    return entries
      .filter(({ id }) => present.has(id))
      .map((entry) => ({
        ...entry,
        isSelected: filters[name].some((text) => isMeant(entry, text)),
      }));
  };
  const localities = [...new Set(hotels.map(({ locality }) => locality))].sort((one, other) =>
    one.name.localeCompare(other.name),
  );
  const prices = hotels.map((hotel) => nightlyPrice(hotel, stay));
  const lowest = hotels.length > 0 ? Math.min(...prices) : 0;
  const highest = hotels.length > 0 ? Math.max(...prices) : 0;

  return {
    policies: offered(
      'policies',
      policies.map(({ id, name, shortDescription }) => ({ id, name, shortDescription })),
    ),
    localities: offered(
      'localities',
      localities.map(({ id, name }) => ({ id, name })),
    ),
    sortOrder: request.query.get('sort'),
    brands: offered(
      'brandType',
      brands.map(({ name, description }) => ({
        id: name,
        name,
        description,
        icon: pictureAddress(request, `brand/${name.toLowerCase()}.svg`),
      })),
    ),
    amenities: offered(
      'amenities',
      amenities.map(({ id, name }) => ({ id, name })),
    ),
    occupancies: [{ name: 'Triple', value: 3, isSelected: filters.maxGuests === 3 }],
    hotelTypes: [...new Set(hotels.map(({ hotelType }) => hotelType))].map((name) => ({
      id: name,
      name,
      isSelected: false,
    })),
    price: {
      initialMinPrice: lowest,
      initialMaxPrice: highest,
      minPrice: filters.minPrice ?? lowest,
      maxPrice: filters.maxPrice ?? highest,
      isFilterApplied: filters.minPrice !== undefined || filters.maxPrice !== undefined,
    },
  };
}
