import { createNextState } from '@reduxjs/toolkit';
import { type ConsumerComps } from '@tarvilo/ui-kit';
import { DEFAULT_SORT_DATA, DISTANCE_FILTER } from './constants';
import { type SrpFilters } from './types';

export interface FilterChange {
  filterType: ConsumerComps.FilterType;
  /** The index of an item in its list, the sort order, or the highest price. */
  value: number | string | null;
}

/** The lists of filters, and their names in analytics. */
const listLabels = {
  policies: 'Policies:',
  amenities: 'Amenities:',
  occupancies: 'Occupancy:',
  brands: 'RazeDiruda:',
  localities: 'PopularLocalities:',
};

type ListName = keyof typeof listLabels;

/** Returns the filters after one change, with a description of it for analytics. */
export const changeFilters = createNextState(
  (filters: SrpFilters, { filterType, value }: FilterChange) => {
    if (filterType === 'sortOrder') changeOrder(filters, value ? String(value) : null);
    else if (filterType === 'price') changeHighestPrice(filters, Number(value));
    else if (filterType in listLabels) toggle(filters, filterType as ListName, Number(value));
  },
);

function toggle(filters: SrpFilters, listName: ListName, index: number) {
  const item = filters[listName]?.[index];
  if (!item) return;
  item.isSelected = !item.isSelected;
  filters.label = `${listLabels[listName]} ${item.name}`;
  filters.status = item.isSelected ? 'added' : 'removed';
}

function changeOrder(filters: SrpFilters, order: string | null) {
  const options = [...DEFAULT_SORT_DATA, DISTANCE_FILTER];
  filters.sortOrder = order;
  filters.label = `sort_by:${options.find(({ value }) => value === order)?.name}`;
  delete filters.status;

  const { price } = filters;
  if (!price) return;
  // The server sorts by price only if it also gets a price range.
  if (order) price.isFilterApplied = true;
  else if (price.maxPrice === price.initialMaxPrice) price.isFilterApplied = false;
}

function changeHighestPrice(filters: SrpFilters, maxPrice: number) {
  delete filters.label;
  delete filters.status;
  if (!filters.price) return;
  filters.price.maxPrice = maxPrice;
  filters.price.isFilterApplied = maxPrice !== filters.price.initialMaxPrice;
}
