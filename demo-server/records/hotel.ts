/*
 * Builds the entry that a list shows for a hotel, and the price, distance and persuasion texts
 * that go with it. The prices, the number of rooms and the credits come from the world's
 * calculations for one stay, and the rest is read from the hotel. Optional parts, such as the
 * rating, are left out of the record instead of being sent empty. Nothing is random or remembered
 * here.
 */
import { type ApiRequest } from '../http/request';
import {
  chooseRooms,
  creditsEarnedBy,
  type Hotel,
  isSoldOut,
  kilometresBetween,
  nightlyPrice,
  nightlyRackRate,
  type Position,
  priceOf,
  type Stay,
  usualOrder,
} from '../world';
import { pictureAddress } from './pictures';

/** The app adds this to the address of a gallery picture to get it in the size of a card. */
export const cardPictureSize = ':w-450';

export const hotelPath = ({ city, slug }: Hotel) => `/hotels-in-${city.slug}/${slug}.html`;

/** A hotel in the format of lists, such as results, nearby hotels and deals. */
export function hotelRecord(
  request: ApiRequest,
  hotel: Hotel,
  stay: Stay,
  from?: { position: Position; text: string },
) {
  // Both prices are for the same stay, so that the discount compares like with like: a price of
  // 1500 against a rack price of 2000 gives 25.
  const price = nightlyPrice(hotel, stay);
  const rackPrice = nightlyRackRate(hotel, stay);
  // A hotel that is sold out gets no persuasions, because "rooms left" would contradict it.
  const soldOut = isSoldOut(hotel, stay);
  return {
    id: hotel.id,
    name: hotel.name,
    address: `${hotel.street}, ${hotel.locality.name}`,
    city: hotel.city.name,
    url: hotelPath(hotel),
    imageUrl: frontPicture(request, hotel),
    images: {
      baseUrl: pictureAddress(request, ''),
      list: [1, 2, 3, 4]
        .filter((number) => number < hotel.pictureCount)
        .map((number) => `hotel/${hotel.id}/${number}.svg`),
    },
    location: { locality: hotel.locality.name, distance: distanceText(hotel, from) },
    ...(hotel.reviewCount > 0 && {
      rating: {
        rating: hotel.rating,
        reviewCount: hotel.reviewCount,
        color: ratingColour(hotel.rating),
      },
    }),
    admissionInfo: [
      ...(hotel.policies.includes('free_cancellation') ? ['Free Cancellation'] : []),
      ...(hotel.policies.includes('pay_at_hotel') ? ['Pay @ Hotel'] : []),
    ],
    preAppliedDiscount: Math.round((1 - price / rackPrice) * 100),
    rackPrice,
    price,
    priceMsg: priceMessage(chooseRooms(hotel, stay.guests).length),
    pointsMsg: `Get ${creditsEarnedBy(priceOf(usualOrder(hotel, stay)).discounted)}+ credits`,
    ...(soldOut ? {} : persuasions(hotel)),
    brandType: hotel.brand,
    soldOut,
    soldOutInterjected: false,
  };
}

/** Empty if the hotel has no pictures yet. */
export const frontPicture = (request: ApiRequest, { id, pictureCount }: Hotel) =>
  pictureCount > 0 ? pictureAddress(request, `hotel/${id}/0.svg`) : '';

export const priceMessage = (rooms: number) =>
  rooms === 1 ? 'price/night (Ex GST)' : `${rooms} rooms/night (Ex GST)`;

/**
 * Without `from`, the distance is measured from the first landmark of the city, and the text names
 * that landmark. A caller's own `text` follows the distance directly, so it has to read on from
 * "1.2 km".
 */
export function distanceText(hotel: Hotel, from?: { position: Position; text: string }): string {
  const [landmark] = hotel.city.landmarks;
  const { position, text } = from ?? { ...landmark, text: `from ${landmark.name}` };
  return `${kilometresBetween(hotel.position, position).toFixed(1)} km ${text}`;
}

/**
 * Both limits are inclusive: 4.0 is already green and 3.5 is already amber.
 */
function ratingColour(rating: number): string {
  if (rating >= 4) return '#1AAE72';
  return rating >= 3.5 ? '#E0A100' : '#D1622C';
}

/**
 * The order of the candidates is their priority, because `find` stops at the first that applies. A
 * hotel with 2 free rooms and a rating of 4.6 is therefore "Filling fast", not "Popular".
 */
export function persuasions({ id, freeRooms, rating, reviewCount }: Hotel) {
  const primary = [
    {
      applies: freeRooms <= 2,
      propertyTag: 'FILLING_FAST',
      title: 'Filling fast',
      text: freeRooms === 1 ? 'Only 1 room left' : `Only ${freeRooms} rooms left`,
    },
    {
      applies: rating >= 4.4,
      propertyTag: 'POPULAR',
      title: 'Popular',
      text: `Booked ${(id % 5) + 1}h ago`,
    },
    {
      applies: reviewCount > 700,
      propertyTag: 'TRENDING',
      title: 'Trending',
      text: `${reviewCount} guests rated it`,
    },
  ].find(({ applies }) => applies);
  // The number depends on the id alone, so it stays the same on every request. Id 12 gives 5
  // people, while id 10 gives 3, which is too few to be mentioned.
  const watching = id % 7;
  return {
    ...(primary && {
      primaryPersuasion: {
        propertyTag: primary.propertyTag,
        title: primary.title,
        text: primary.text,
      },
    }),
    ...(watching > 3 && {
      secondaryPersuasion: {
        propertyTag: 'PEOPLE_LOOKING',
        text: `${watching} people looking right now`,
      },
    }),
  };
}
