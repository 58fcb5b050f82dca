import { stayTimes } from './chain';
import { type Hotel } from './hotels';
import { type RatePlan, type RoomType } from './rooms';

export type Stay = {
  checkIn: Date;
  checkOut: Date;
  guests: number;
  /** True if the guest is signed in. Many hotels give signed-in guests a discount. */
  isMember: boolean;
};

export type ChosenRoom = { type: RoomType; plan: RatePlan; guests: number };

const hour = 60 * 60 * 1000;
const day = 24 * hour;
/** The difference between the hotels' time zone and UTC. */
const hotelTime = 5.5 * hour;

/** Prices are multiplied by the number of their month. The first number is that of January. */
const seasons = [1.1, 1.05, 1, 0.95, 1, 0.95, 0.9, 0.9, 0.95, 1.1, 1.15, 1.25];

/**
 * The price of a room is multiplied by one of these numbers. The position in the list is the number
 * of guests in the room.
 */
const occupancyFactors = [0, 1, 1, 1.18];

export function nightsOf({ checkIn, checkOut }: Pick<Stay, 'checkIn' | 'checkOut'>): number {
  return Math.round((checkOut.getTime() - checkIn.getTime()) / day);
}

/** The date that is `days` after `date` in the hotels' time zone. The result is midnight in UTC. */
export function dayAfter(date: Date, days: number): Date {
  const later = new Date(date.getTime() + hotelTime + days * day);
  later.setUTCHours(0, 0, 0, 0);
  return later;
}

/** The moment at which guests must check out. */
export const endOf = ({ checkOut }: Pick<Stay, 'checkOut'>): Date =>
  new Date(checkOut.getTime() + parseInt(stayTimes.checkOut) * hour - hotelTime);

export const dayText = (date: Date): string => date.toISOString().slice(0, 10);

/** For example "14 Aug". */
export const shortDay = (day: Date): string =>
  day.toLocaleDateString('en-IN', { day: 'numeric', month: 'short', timeZone: 'UTC' });

/**
 * Uses as few rooms as possible, and divides the guests evenly. If 3 guests fit into a room, 7
 * guests get rooms for 3, 2 and 2.
 */
function shareRooms({ roomCapacity }: Hotel, guests: number): number[] {
  const rooms = Math.ceil(guests / roomCapacity);
  return Array.from({ length: rooms }, (_, index) => Math.ceil((guests - index) / rooms));
}

/** The cheapest free rooms, for guests who have chosen none. */
export function chooseRooms(hotel: Hotel, guests: number): ChosenRoom[] {
  const free = hotel.roomTypes.flatMap((type) =>
    Array.from({ length: type.freeRooms }, () => type),
  );
  return shareRooms(hotel, guests).map((inRoom, index) => {
    const type = free[index] ?? hotel.roomTypes[0];
    return { type, plan: type.ratePlans[0], guests: inRoom };
  });
}

export function holdsParty(hotel: Hotel, guests: number): boolean {
  const rooms = shareRooms(hotel, guests).length;
  return rooms <= hotel.freeRooms && rooms <= hotel.roomLimit;
}

/** True if all these rooms are still free. */
export const hasRooms = ({ roomTypes }: Hotel, rooms: ChosenRoom[]): boolean =>
  roomTypes.every(
    ({ id, freeRooms }) => rooms.filter(({ type }) => type.id === id).length <= freeRooms,
  );

/** True if a guest who cancels gets everything back. */
export const areRefundable = (rooms: ChosenRoom[]): boolean =>
  rooms.every(({ plan }) => plan.isRefundable);

export const isSoldOut = (hotel: Hotel, { guests }: Stay): boolean => !holdsParty(hotel, guests);

/** The price of all rooms for one night, without tax. */
export function nightlyPrice(hotel: Hotel, stay: Stay): number {
  return sum(chooseRooms(hotel, stay.guests).map((room) => roomPrice(hotel, stay, room)));
}

export function nightlyRackRate(hotel: Hotel, stay: Stay): number {
  return sum(chooseRooms(hotel, stay.guests).map((room) => roomRackRate(hotel, stay, room)));
}

/**
 * The price of one room for one night. If the price changes during the stay, this is the average.
 * All other prices are calculated from it.
 */
export function roomPrice(hotel: Hotel, stay: Stay, { type, plan, guests }: ChosenRoom): number {
  const membership = stay.isMember ? 1 - hotel.membersDiscount / 100 : 1;
  const room = hotel.tariff * type.factor * plan.factor * membership;
  return Math.round(room * demand(stay) * occupancyFactor(guests) + plan.supplement);
}

export function roomRackRate(hotel: Hotel, stay: Stay, { type, plan, guests }: ChosenRoom): number {
  const room = hotel.rackRate * type.factor;
  return Math.round(room * demand(stay) * occupancyFactor(guests) + plan.supplement);
}

const occupancyFactor = (guests: number) => occupancyFactors[guests] ?? 1;

function demand(stay: Stay): number {
  const nights = Array.from({ length: nightsOf(stay) }, (_, index) =>
    nightFactor(new Date(stay.checkIn.getTime() + index * day)),
  );
  return sum(nights) / nights.length;
}

function nightFactor(night: Date): number {
  const isWeekend = night.getUTCDay() === 5 || night.getUTCDay() === 6;
  return (seasons[night.getUTCMonth()] ?? 1) * (isWeekend ? 1.15 : 1);
}

export const sum = (values: number[]): number => values.reduce((total, value) => total + value, 0);
