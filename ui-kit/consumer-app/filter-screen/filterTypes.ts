/** What a change on the filter screen concerns: the names of the fields of the filter record. */
export const FILTER_TYPES = {
  PRICE: 'price',
  POLICIES: 'policies',
  LOCALITIES: 'localities',
  BRAND: 'brands',
  AMINITIES: 'amenities',
  OCCUPANCY: 'occupancies',
  CITIES: 'cities',
  SORT: 'sortOrder',
} as const;

export type FilterType = (typeof FILTER_TYPES)[keyof typeof FILTER_TYPES];

/** Gets the index of a pressed row in its list, the value of a sort order, or the highest price. */
export type OnItemSelect = (filterType: FilterType, value: number | string | null) => void;
