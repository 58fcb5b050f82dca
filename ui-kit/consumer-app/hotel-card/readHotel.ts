import { Color } from '../../theme/color';
import { entriesOf, wordsOf } from '../../utils';
import { type HotelSearchResult } from '../types';

/**
 * The data of a hotel that its card shows. The card leaves out fields that are undefined or empty.
 */
export interface ShownHotel extends Omit<HotelSearchResult, 'price' | 'rating' | 'images'> {
  price?: number;
  rating?: { rating: number; reviewCount?: number; color: string };
  /** URLs of the further pictures, without the query for their size. */
  furtherPictures: string[];
}

/**
 * The results of `readHotel`. The function must return the same objects for the same hotel.
 * Otherwise the memoised parts of a card would render again.
 */
const read = new WeakMap<HotelSearchResult, ShownHotel>();

/**
 * Returns the hotel's data in the types that the card expects, because the server may leave fields
 * out or send other types.
 */
export function readHotel(hotel: HotelSearchResult): ShownHotel {
  const known = read.get(hotel);
  if (known) return known;
  const shown: ShownHotel = {
    ...hotel,
    name: wordsOf(hotel.name),
    imageUrl: wordsOf(hotel.imageUrl),
    furtherPictures: picturesOf(hotel.images),
    location: textsOf(hotel.location, 'locality', 'distance'),
    rating: ratingOf(hotel.rating),
    admissionInfo: entriesOf(hotel.admissionInfo).map(wordsOf).filter(Boolean),
    preAppliedDiscount: amountOf(hotel.preAppliedDiscount),
    rackPrice: amountOf(hotel.rackPrice),
    price: amountOf(hotel.price),
    priceMsg: wordsOf(hotel.priceMsg),
    pointsMsg: wordsOf(hotel.pointsMsg),
    primaryPersuasion: textsOf(hotel.primaryPersuasion, 'propertyTag', 'title', 'text'),
    secondaryPersuasion: textsOf(hotel.secondaryPersuasion, 'propertyTag', 'text'),
  };
  read.set(hotel, shown);
  return shown;
}

function picturesOf(images: HotelSearchResult['images']): string[] {
  if (typeof images?.baseUrl !== 'string') return [];
  const paths = entriesOf(images.list).map(wordsOf).filter(Boolean);
  return paths.map((path) => images.baseUrl + path);
}

function ratingOf(given: HotelSearchResult['rating']): ShownHotel['rating'] {
  const rating = amountOf(given?.rating);
  if (rating === undefined) return undefined;
  const color = wordsOf(given?.color) || Color.DARK_SEA_FOAM;
  return { rating, reviewCount: amountOf(given?.reviewCount), color };
}

/**
 * Accepts a number or a text that contains only a number. Returns undefined for any other value.
 */
function amountOf(value: unknown): number | undefined {
  const amount = Number(wordsOf(value) || NaN);
  return Number.isFinite(amount) ? amount : undefined;
}

/** Returns the fields `keys` of a record as texts, or undefined if all of them are empty. */
function textsOf<Key extends string>(record: unknown, ...keys: Key[]) {
  const texts = keys.map((key) => [key, wordsOf(Object(record)[key])] as const);
  return texts.some(([, text]) => text)
    ? (Object.fromEntries(texts) as Record<Key, string>)
    : undefined;
}
