/*
 * Builds the room types of a hotel, with their free rooms and rate plans. `buildRoomTypes` takes
 * the first sketches of the hotel's catalogue and completes each one. The house rules apply to the
 * whole hotel, so all its room types get the same plans. `random` only chooses between a bathtub
 * and a television.
 */
import { type Random } from '../pictures/random';
import { type Brand } from './chain';

type Feature = { icon: string; title: string };

export type RatePlan = {
  code: 'EP' | 'CP' | 'SAVER';
  description: string;
  /**
   * Belongs to the plan, not the hotel: SAVER is not refundable even where the other plans are.
   */
  isRefundable: boolean;
  /** The price of the room type is multiplied by this number. */
  factor: number;
  /**
   * This amount is added for each night. It does not depend on the number of guests, because the
   * app shows one price per room.
   */
  supplement: number;
  inclusions: Feature[];
};

export type RoomType = {
  id: number;
  title: string;
  /** The hotel's price for a double room is multiplied by this number. */
  factor: number;
  freeRooms: number;
  features: Feature[];
  /**
   * The type promises at least one plan, so the first can be read without a check.
   */
  ratePlans: [RatePlan, ...RatePlan[]];
};

type HouseRules = { isRefundable: boolean; hasBreakfast: boolean };

type Sketch = Pick<RoomType, 'id' | 'title' | 'factor'> & { bed: string; squareFeet: number };

const catalogue: Record<Brand['hotelType'], [Sketch, ...Sketch[]]> = {
  Leisure: [
    { id: 5, title: 'Garden Room', factor: 1, bed: 'Double bed', squareFeet: 210 },
    { id: 6, title: 'Courtyard Room', factor: 1.15, bed: 'Twin beds', squareFeet: 230 },
    { id: 7, title: 'Veranda Room', factor: 1.3, bed: 'Queen bed', squareFeet: 260 },
    { id: 8, title: 'Family Room', factor: 1.45, bed: 'Two double beds', squareFeet: 320 },
    { id: 9, title: 'Terrace Suite', factor: 1.9, bed: 'King bed', squareFeet: 450 },
  ],
  Business: [
    { id: 11, title: 'Classic Room', factor: 1, bed: 'Double bed', squareFeet: 180 },
    { id: 12, title: 'Desk Room', factor: 1.1, bed: 'Twin beds', squareFeet: 190 },
    { id: 13, title: 'Club Room', factor: 1.3, bed: 'Queen bed', squareFeet: 240 },
    { id: 14, title: 'Corner Room', factor: 1.4, bed: 'King bed', squareFeet: 260 },
    { id: 15, title: 'Tower Suite', factor: 2, bed: 'King bed', squareFeet: 430 },
  ],
};

/**
 * Counts the Leisure list only, so keep both lists equally long. With fewer sketches than
 * `roomTypeCount`, no room type would be the last one that takes the remaining rooms.
 */
export const mostRoomTypes = catalogue.Leisure.length;

/** Divides the hotel's free rooms among its room types. The cheapest gets the most. */
export function buildRoomTypes(
  random: Random,
  hotel: HouseRules & {
    hotelType: Brand['hotelType'];
    freeRooms: number;
    roomTypeCount: number;
  },
): [RoomType, ...RoomType[]] {
  // Shared by all calls of `build`, which must therefore run in the order of the catalogue.
  let left = hotel.freeRooms;
  const build = ({ id, title, factor, bed, squareFeet }: Sketch, index: number): RoomType => {
    // Each type takes 60% of what is left, rounded up, and the last takes the rest. Ten rooms in
    // three types become 6, 3 and 1. A single room goes to the first type, and the others get 0.
    const freeRooms = index === hotel.roomTypeCount - 1 ? left : Math.ceil(left * 0.6);
    left -= freeRooms;
    return {
      id,
      title,
      factor,
      freeRooms,
      features: [
        { icon: 'bed', title: bed },
        { icon: 'area', title: `${squareFeet} sq ft` },
        random.chance(0.5) ? { icon: 'bath', title: 'Bathtub' } : { icon: 'tv', title: 'Smart TV' },
      ],
      ratePlans: buildRatePlans(hotel),
    };
  };
  // The first sketch is kept apart so that the compiler can see that the result is never empty.
  const [first, ...others] = catalogue[hotel.hotelType].slice(0, hotel.roomTypeCount);
  return [
    build(first ?? catalogue[hotel.hotelType][0], 0),
    ...others.map((one, index) => build(one, index + 1)),
  ];
}

/**
 * "Room only" is always there and comes first. A refundable hotel with breakfast has EP, CP and
 * SAVER, one with neither has EP alone.
 */
function buildRatePlans({ isRefundable, hasBreakfast }: HouseRules): [RatePlan, ...RatePlan[]] {
  const cancellation = isRefundable
    ? { icon: 'tick', title: 'Free cancellation' }
    : { icon: 'card', title: 'Paid in advance' };
  const wifi = { icon: 'wifi', title: 'Free Wi-Fi' };
  const usual = { isRefundable, factor: 1 };
  const plans: [RatePlan, ...RatePlan[]] = [
    {
      ...usual,
      code: 'EP',
      description: 'Room only',
      supplement: 0,
      inclusions: [cancellation, wifi],
    },
  ];
  if (hasBreakfast) {
    plans.push({
      ...usual,
      code: 'CP',
      description: 'With breakfast',
      supplement: 350,
      inclusions: [{ icon: 'breakfast', title: 'Breakfast' }, cancellation],
    });
  }
  // The saver gives up free cancellation for a tenth off the price. Without free cancellation
  // there is nothing to give up, so the plan is left out.
  if (isRefundable) {
    plans.push({
      code: 'SAVER',
      description: 'Room only, saver',
      isRefundable: false,
      factor: 0.9,
      supplement: 0,
      inclusions: [wifi],
    });
  }
  return plans;
}
