/** The kinds of filters. The values are field names of the filter record. */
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

/** `value` is the index of the pressed row, the sort order or the highest price. */
export type OnItemSelect = (filterType: FilterType, value: number | string | null) => void;
