import { stayTimes } from './chain';
import { type Hotel } from './hotels';
import { type RatePlan, type RoomType } from './rooms';

export type Stay = {
  checkIn: Date;
  checkOut: Date;
  guests: number;
  /** Signed-in guests pay less in many hotels. */
  isMember: boolean;
};

export type ChosenRoom = { type: RoomType; plan: RatePlan; guests: number };

const hour = 60 * 60 * 1000;
const day = 24 * hour;
/** How far the clocks of the hotels are ahead of UTC. */
const hotelTime = 5.5 * hour;

/** Against the price of a quiet month, January first. */
const seasons = [1.1, 1.05, 1, 0.95, 1, 0.95, 0.9, 0.9, 0.95, 1.1, 1.15, 1.25];

/** Against the price of a room for two. */
const occupancyFactors = [0, 1, 1, 1.18];

export function nightsOf({ checkIn, checkOut }: Pick<Stay, 'checkIn' | 'checkOut'>): number {
  return Math.round((checkOut.getTime() - checkIn.getTime()) / day);
}

/** The hotels' day, so many days later. Days are kept as midnight in UTC, wherever they begin. */
export function dayAfter(date: Date, days: number): Date {
  const later = new Date(date.getTime() + hotelTime + days * day);
  later.setUTCHours(0, 0, 0, 0);
  return later;
}

/** The moment at which the rooms must be left. */
export const endOf = ({ checkOut }: Pick<Stay, 'checkOut'>): Date =>
  new Date(checkOut.getTime() + parseInt(stayTimes.checkOut) * hour - hotelTime);

export const dayText = (date: Date): string => date.toISOString().slice(0, 10);

/** As in "14 Aug". */
export const shortDay = (day: Date): string =>
  day.toLocaleDateString('en-IN', { day: 'numeric', month: 'short', timeZone: 'UTC' });

/** As few rooms as possible, filled evenly: seven guests in triple rooms are 3, 2 and 2. */
function shareRooms({ roomCapacity }: Hotel, guests: number): number[] {
  const rooms = Math.ceil(guests / roomCapacity);
  return Array.from({ length: rooms }, (_, index) => Math.ceil((guests - index) / rooms));
}

/** What the hotel offers a party that has chosen nothing yet: its cheapest free rooms. */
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

/** Whether the hotel still has these very rooms. */
export const hasRooms = ({ roomTypes }: Hotel, rooms: ChosenRoom[]): boolean =>
  roomTypes.every(
    ({ id, freeRooms }) => rooms.filter(({ type }) => type.id === id).length <= freeRooms,
  );

/** Whether a guest who cancels gets everything back. */
export const areRefundable = (rooms: ChosenRoom[]): boolean =>
  rooms.every(({ plan }) => plan.isRefundable);

export const isSoldOut = (hotel: Hotel, { guests }: Stay): boolean => !holdsParty(hotel, guests);

/** All rooms of the party for one night, without tax. */
export function nightlyPrice(hotel: Hotel, stay: Stay): number {
  return sum(chooseRooms(hotel, stay.guests).map((room) => roomPrice(hotel, stay, room)));
}

export function nightlyRackRate(hotel: Hotel, stay: Stay): number {
  return sum(chooseRooms(hotel, stay.guests).map((room) => roomRackRate(hotel, stay, room)));
}

/** One room for one night, averaged over the stay. Every price that is shown is made of these. */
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
