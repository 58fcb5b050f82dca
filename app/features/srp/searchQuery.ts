import { type ConsumerComps } from '@tarvilo/ui-kit';
import { Utils } from '#/core/constants';
import { ProductSearchType, type SearchCardRecord } from '#/state/search/types';
import { DISTANCE_FILTER } from './constants';
import { type SrpFilters } from './types';

type Query = Record<string, unknown>;

/** What each request of the results page takes from the last search. */
export function readSearch({ checkIn, checkOut, guests = 1, type, data }: SearchCardRecord) {
  const isNearYou = type === ProductSearchType.NEAR_YOU;
  return {
    stay: { checkIn, checkOut, guests },
    // Undefined values are not sent.
    place: { ...data, description: undefined, enty: undefined, turl: undefined },
    isNearYou,
    /** Whether the results can go on with hotels around the place. */
    hasSurroundings: !isNearYou && !!data?.latitude && !!data.longitude,
  };
}

/** The nearest hotels come first unless the guest has chosen an order: all pages must share one. */
export function getNearYouQuery({ sort }: Query): Query {
  return { sort: sort || DISTANCE_FILTER.value, locationSearch: true };
}

/** Whether the guest or a link wants to see some of the hotels only. */
export function isNarrowed({ filterObject }: SearchCardRecord, filters: SrpFilters | null) {
  return [{ ...filterObject }, getFilterQueryObject(filters)]
    .flatMap((query) => Object.entries(query))
    .some(([name, value]) => name !== 'sort' && !Utils.isEmpty(value));
}

/** The record in the words of the request, in its own order. */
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
  // Nobody chooses the lowest price. Near by, or for members, hotels may cost less than any here.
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
