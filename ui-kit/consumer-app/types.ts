import { type ColorValue, type StyleProp, type ViewStyle } from 'react-native';
import { type GlyphName } from './glyphs';

export interface GlyphProps {
  name: GlyphName;
  size: number;
  color: ColorValue;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

/** One hotel in a list: of a search, near another hotel, or of a deal. */
export interface HotelSearchResult {
  id: number;
  name: string;
  address: string;
  city: string;
  /** "/hotels-in-<city>/<hotel>.html" */
  url: string;
  imageUrl: string;
  /** Further pictures: each entry of the list belongs behind the base. */
  images?: { baseUrl: string; list: string[] };
  location?: { locality: string; distance: string };
  rating?: { rating: number; reviewCount: number; color: string };
  admissionInfo?: string[];
  /** In per cent. */
  preAppliedDiscount?: number;
  /** Rupees per night, before and after all discounts. */
  rackPrice?: number;
  price: number;
  priceMsg?: string;
  pointsMsg?: string;
  primaryPersuasion?: { propertyTag: string; title: string; text: string };
  secondaryPersuasion?: { propertyTag: string; text: string };
  brandType: string;
  soldOut: boolean;
  /** Sold out, but listed among the available ones. */
  soldOutInterjected?: boolean;
}

export interface FilterItem {
  id: number | string;
  /** Unique within its list. */
  name: string;
  isSelected: boolean;
  /** Of a policy. */
  shortDescription?: string;
  /** Of a brand, with the address of its picture. */
  description?: string;
  icon?: string;
  /** The number of guests, of an occupancy. */
  value?: number;
}

export interface PriceFilter {
  /** The range that the search offers, in rupees per night. */
  initialMinPrice: number;
  initialMaxPrice: number;
  /** What the guest has chosen of it. */
  minPrice: number;
  maxPrice: number;
  isFilterApplied: boolean;
}

/** What a search can be narrowed down by, and what is chosen. Any part may be missing. */
export interface FilterRecord {
  policies?: FilterItem[];
  localities?: FilterItem[];
  brands?: FilterItem[];
  amenities?: FilterItem[];
  occupancies?: FilterItem[];
  hotelTypes?: FilterItem[];
  /** Null for the order that the server recommends. */
  sortOrder?: string | null;
  price?: PriceFilter;
}

export interface SortOption {
  name: string;
  value: string | null;
}
