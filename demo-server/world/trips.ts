import { hotels } from './hotels';
import { type Guest, ishani } from './people';
import { priceOf, usualOrder } from './price';
import { dayAfter } from './stay';

/** A booking that exists from the start. `checkIn` is in days from today. */
export type Trip = {
  orderNo: string;
  hotel: string;
  checkIn: number;
  nights: number;
  guests: number;
  /** The share of the price that is paid. */
  paid: number;
  /** How many credits the guest used for this booking. */
  credits?: number;
  cancelled?: true;
  /** True if the rooms are only reserved, because the guest has not made the first payment yet. */
  isReserved?: true;
  /**
   * Set if the guest cannot cancel the trip. With "refused" the server refuses, with "fails" it
   * answers with status 500.
   */
  cancellation?: 'refused' | 'fails';
  /** Set if the hotel has closed. Its city's page or its position may be missing, too. */
  hotelIs?: 'closed' | 'closed-outside-cities' | 'closed-without-position';
};

const usual = { nights: 1, guests: 2, paid: 1 };

const written: Trip[] = [
  // Future trips
  {
    ...usual,
    orderNo: 'TV240801',
    hotel: 'Tarvilo Amrai House',
    checkIn: 6,
    nights: 2,
    paid: 0.25,
  },
  {
    ...usual,
    orderNo: 'TV240802',
    hotel: 'Tarvmont Three Ways Plaza',
    checkIn: 9,
    paid: 0,
    isReserved: true,
  },
  { ...usual, orderNo: 'TV240803', hotel: 'Tarvdune Gallery Haveli', checkIn: 12, nights: 3 },
  {
    ...usual,
    orderNo: 'TV240804',
    hotel: 'Tarvilo Open Desk Courtyard',
    checkIn: 15,
    cancellation: 'refused',
  },
  {
    ...usual,
    orderNo: 'TV240805',
    hotel: 'Tarvmont Prepaid Towers',
    checkIn: 18,
    cancellation: 'fails',
  },
  // Past trips
  { ...usual, orderNo: 'TV240701', hotel: 'Tarvilo Amrai House', checkIn: -4, credits: 300 },
  {
    ...usual,
    orderNo: 'TV240702',
    hotel: 'Tarvmont Prepaid Towers',
    checkIn: -40,
    nights: 2,
    credits: 250,
  },
  {
    ...usual,
    orderNo: 'TV240703',
    hotel: 'Tarvilo Full House',
    checkIn: -60,
    credits: 300,
    hotelIs: 'closed',
  },
  {
    ...usual,
    orderNo: 'TV240704',
    hotel: 'Tarvilo Two Doors Inn',
    checkIn: -80,
    credits: 200,
    hotelIs: 'closed-outside-cities',
  },
  {
    ...usual,
    orderNo: 'TV240705',
    hotel: 'Tarvlane Bare Walls Rooms',
    checkIn: -90,
    credits: 300,
    hotelIs: 'closed-without-position',
  },
  { ...usual, orderNo: 'TV240706', hotel: 'Tarvdune Gallery Haveli', checkIn: 30, cancelled: true },
];

/** Enough trips for three pages. */
const more: Trip[] = Array.from({ length: 18 }, (_, index) => ({
  ...usual,
  orderNo: `TV2409${String(index + 1).padStart(2, '0')}`,
  hotel: hotels[(index * 37) % hotels.length]!.name,
  checkIn: 21 + index * 9,
  nights: 1 + (index % 4),
  guests: 1 + (index % 5),
  paid: [1, 0.25, 0, 1][index % 4]!,
}));

/**
 * The guest's trips. Their dates are counted from today, and their prices are the current prices of
 * the hotels.
 */
export const tripsOf = ({ userId }: Guest, today: Date) =>
  (userId === ishani ? [...written, ...more] : []).map(
    ({ hotel: name, checkIn, nights, guests, credits, ...trip }) => {
      const hotel = hotels.find((one) => one.name === name)!;
      const days = {
        checkIn: dayAfter(today, checkIn),
        checkOut: dayAfter(today, checkIn + nights),
      };
      const order = usualOrder(hotel, { ...days, guests, isMember: true });
      return { ...trip, ...order, price: priceOf({ ...order, credits }) };
    },
  );
