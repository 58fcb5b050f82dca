import { type ConsumerComps } from '@tarvilo/ui-kit';
import { Utils } from '#/core/constants';
import { ProductSearchType, type SearchCardRecord } from '#/state/search/types';
import { DISTANCE_FILTER } from './constants';
import { type SrpFilters } from './types';

type Query = Record<string, unknown>;

/** The parts of the last search that every request for results needs. */
export function readSearch({ checkIn, checkOut, guests = 1, type, data }: SearchCardRecord) {
  const isNearYou = type === ProductSearchType.NEAR_YOU;
  return {
    stay: { checkIn, checkOut, guests },
    // Undefined values are not sent.
    place: { ...data, description: undefined, enty: undefined, turl: undefined },
    isNearYou,
    /** True if the list can continue with hotels near the place. */
    hasSurroundings: !isNearYou && !!data?.latitude && !!data.longitude,
  };
}

/**
 * Sorts the hotels by the guest's order or, without one, by distance. Every page must use this
 * query, because all pages need the same order.
 */
export function getNearYouQuery({ sort }: Query): Query {
  return { sort: sort || DISTANCE_FILTER.value, locationSearch: true };
}

/** True if the guest or a link has filtered the results. */
export function isNarrowed({ filterObject }: SearchCardRecord, filters: SrpFilters | null) {
  return [{ ...filterObject }, getFilterQueryObject(filters)]
    .flatMap((query) => Object.entries(query))
    .some(([name, value]) => name !== 'sort' && !Utils.isEmpty(value));
}

/** Converts the filters to the query of a request, in the order of the record. */
export function getFilterQueryObject(filters: SrpFilters | null): Query {
  const parts = Object.keys(filters ?? {}).map((key) => queryParts[key]?.(filters ?? {}));
  return Object.assign({}, ...parts);
}

const queryParts: Record<string, ((filters: SrpFilters) => Query) | undefined> = {
  policies: ({ policies }) => ({ policies: getSelectedIds(policies) }),
  amenities: ({ amenities }) => ({ amenities: getSelectedIds(amenities) }),
  localities: ({ localities }) => ({ localities: getSelectedIds(localities) }),
  brands: ({ brands }) => ({ brandType: getSelectedIds(brands) }),
  sortOrder: ({ sortOrder }) => ({ sort: sortOrder }),
  // Only the highest price is sent, because the guest cannot choose the lowest price. A lowest
  // price could hide cheaper nearby hotels and the lower prices for members.
  price: ({ price }) => (price?.isFilterApplied ? { maxPrice: price.maxPrice } : {}),
  occupancies({ occupancies }) {
    const [first] = occupancies ?? [];
    return first?.isSelected ? { maxGuests: first.value } : {};
  },
};

function getSelectedIds(items: ConsumerComps.FilterItem[] = []) {
  return items
    .filter(({ isSelected }) => isSelected)
    .map(({ id, name }) => (Utils.isEmpty(id) ? name : String(id)));
}
