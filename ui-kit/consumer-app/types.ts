import { type ColorValue, type StyleProp, type ViewStyle } from 'react-native';
import { type GlyphName } from './glyphs';

export interface GlyphProps {
  name: GlyphName;
  size: number;
  color: ColorValue;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

/** A hotel in a list, such as search results, nearby hotels or the hotels of a deal. */
export interface HotelSearchResult {
  id: number;
  name: string;
  address: string;
  city: string;
  /** For example "/hotels-in-<city>/<hotel>.html". */
  url: string;
  imageUrl: string;
  /** Further pictures. The URL of each is `baseUrl` followed by the entry of `list`. */
  images?: { baseUrl: string; list: string[] };
  location?: { locality: string; distance: string };
  rating?: { rating: number; reviewCount: number; color: string };
  admissionInfo?: string[];
  /** Discount in per cent. */
  preAppliedDiscount?: number;
  /** Price per night in rupees, before all discounts. `price` is the price after them. */
  rackPrice?: number;
  price: number;
  priceMsg?: string;
  pointsMsg?: string;
  /** Persuasions are reasons to book soon, such as "Filling fast". */
  primaryPersuasion?: { propertyTag: string; title: string; text: string };
  secondaryPersuasion?: { propertyTag: string; text: string };
  brandType: string;
  soldOut: boolean;
  /** True for a sold-out hotel that is listed among the available ones. */
  soldOutInterjected?: boolean;
}

export interface FilterItem {
  id: number | string;
  /** Unique within its list. */
  name: string;
  isSelected: boolean;
  /** Only policies have a short description. */
  shortDescription?: string;
  /** Only brands have a description and an icon. The icon is the URL of a picture. */
  description?: string;
  icon?: string;
  /** Number of guests. Only occupancies have this field. */
  value?: number;
}

export interface PriceFilter {
  /** The range that the search offers, in rupees per night. */
  initialMinPrice: number;
  initialMaxPrice: number;
  /** The range that the guest has chosen. */
  minPrice: number;
  maxPrice: number;
  isFilterApplied: boolean;
}

/** The filters that a search offers, with the guest's choice. Any of them may be missing. */
export interface FilterRecord {
  policies?: FilterItem[];
  localities?: FilterItem[];
  brands?: FilterItem[];
  amenities?: FilterItem[];
  occupancies?: FilterItem[];
  hotelTypes?: FilterItem[];
  /** Null means the order that the server recommends. */
  sortOrder?: string | null;
  price?: PriceFilter;
}

export interface SortOption {
  name: string;
  value: string | null;
}
