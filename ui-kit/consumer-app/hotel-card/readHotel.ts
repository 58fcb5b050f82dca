import { Color } from '../../theme/color';
import { entriesOf, wordsOf } from '../../utils';
import { type HotelSearchResult } from '../types';

/** What a card draws of a hotel. Whatever is missing here has no place on it. */
export interface ShownHotel extends Omit<HotelSearchResult, 'price' | 'rating' | 'images'> {
  price?: number;
  rating?: { rating: number; reviewCount?: number; color: string };
  /** The addresses of all pictures, without the size that is asked for. */
  furtherPictures: string[];
}

/** By record, since a list draws its cards again and again and parts of them only anew if these differ. */
const read = new WeakMap<HotelSearchResult, ShownHotel>();

/** Takes from a hotel what can be drawn: a server leaves fields out, or empty, or sends another kind. */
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

/** A number, also one that came as a text. */
function amountOf(value: unknown): number | undefined {
  const amount = Number(wordsOf(value) || NaN);
  return Number.isFinite(amount) ? amount : undefined;
}

/** The named texts of a record, or nothing where it has none of them. */
function textsOf<Key extends string>(record: unknown, ...keys: Key[]) {
  const texts = keys.map((key) => [key, wordsOf(Object(record)[key])] as const);
  return texts.some(([, text]) => text)
    ? (Object.fromEntries(texts) as Record<Key, string>)
    : undefined;
}
