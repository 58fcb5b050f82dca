import { type Hotel } from './hotels';

export type Stay = { checkIn: Date; checkOut: Date; guests: number };

const day = 24 * 60 * 60 * 1000;

/** Against the price of a quiet month, January first. */
const seasons = [1.1, 1.05, 1, 0.95, 1, 0.95, 0.9, 0.9, 0.95, 1.1, 1.15, 1.25];

/** Against the price of a room for two. */
const occupancyFactors = [0, 0.93, 1, 1.18];

export function nightsOf({ checkIn, checkOut }: Stay): number {
  return Math.round((checkOut.getTime() - checkIn.getTime()) / day);
}

/** As few rooms as possible, filled evenly: seven guests in triple rooms are 3, 2 and 2. */
export function shareRooms(hotel: Hotel, guests: number): number[] {
  const rooms = Math.ceil(guests / hotel.roomCapacity);
  return Array.from({ length: rooms }, (_, index) => Math.ceil((guests - index) / rooms));
}

export function isSoldOut(hotel: Hotel, { guests }: Stay): boolean {
  return shareRooms(hotel, guests).length > hotel.freeRooms;
}

/** All rooms of the party for one night, averaged over the stay, without tax. */
export function nightlyPrice(hotel: Hotel, stay: Stay): number {
  return Math.round(hotel.tariff * priceFactor(hotel, stay));
}

export function nightlyRackRate(hotel: Hotel, stay: Stay): number {
  return Math.round(hotel.rackRate * priceFactor(hotel, stay));
}

function priceFactor(hotel: Hotel, stay: Stay): number {
  const nights = Array.from(
    { length: nightsOf(stay) },
    (_, index) => new Date(stay.checkIn.getTime() + index * day),
  );
  const perRoom = sum(nights.map(nightFactor)) / nights.length;
  return (
    perRoom * sum(shareRooms(hotel, stay.guests).map((guests) => occupancyFactors[guests] ?? 1))
  );
}

function nightFactor(night: Date): number {
  const isWeekend = night.getUTCDay() === 5 || night.getUTCDay() === 6;
  return (seasons[night.getUTCMonth()] ?? 1) * (isWeekend ? 1.15 : 1);
}

const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);
