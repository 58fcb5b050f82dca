/*
 * Turns the filter record of the results page into short texts for the chips, and tells whether a
 * choice is in effect at all.
 */
import { type ConsumerComps } from '@tarvilo/ui-kit';
import { DEFAULT_SORT_DATA, etaFilters, ETAFilterKeys } from './constants';
import { type SrpFilters } from './types';

/** Texts of the chips below the results. Without a choice, `value` is empty. */
export function describeFilters({ policies, localities, sortOrder }: SrpFilters) {
  // Recommended has the value null, so without the first test it would match a sortOrder of null
  // and show up as a choice.
  const order = DEFAULT_SORT_DATA.find(({ value }) => value && value === sortOrder);
  const values = {
    [ETAFilterKeys.POLICY]: describeChoice(policies),
    [ETAFilterKeys.LOCALITY]: describeChoice(localities),
    [ETAFilterKeys.SORTBY]: order?.name ?? '',
  };
  return etaFilters.map((chip) => ({ ...chip, value: values[chip.key] }));
}

/** "Karol Bagh + 2" for three choices. */
function describeChoice(items: ConsumerComps.FilterItem[] = []) {
  // The chip names the first selected item in list order, not the one tapped first.
  const [first, ...others] = items.filter(({ isSelected }) => isSelected);
  if (!first) return '';
  return others.length > 0 ? `${first.name} + ${others.length}` : first.name;
}

/**
 * A list that the server left out counts as having no choice.
 */
export function hasFilters(filters: SrpFilters) {
  const { policies, amenities, occupancies, hotelTypes, brands, localities } = filters;
  const lists = [policies, amenities, occupancies, hotelTypes, brands, localities];
  return (
    lists.some((items) => items?.some(({ isSelected }) => isSelected)) ||
    !!filters.sortOrder ||
    !!filters.price?.isFilterApplied
  );
}
