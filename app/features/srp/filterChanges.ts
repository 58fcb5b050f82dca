import { createNextState } from '@reduxjs/toolkit';
import { type ConsumerComps } from '@tarvilo/ui-kit';
import { DEFAULT_SORT_DATA, DISTANCE_FILTER } from './constants';
import { type SrpFilters } from './types';

export interface FilterChange {
  filterType: ConsumerComps.FilterType;
  /** The index of an entry in its list, an order, or the highest price. */
  value: number | string | null;
}

/** The lists of the record, as analytics call them. */
const listLabels = {
  policies: 'Policies:',
  amenities: 'Amenities:',
  occupancies: 'Occupancy:',
  brands: 'RazeDiruda:',
  localities: 'PopularLocalities:',
};

type ListName = keyof typeof listLabels;

/** The record after one change on the filter sheet, which it describes for analytics. */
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
  // The server sorts by price within a range only.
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
