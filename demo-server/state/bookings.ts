import { randomBytes, randomInt } from 'node:crypto';
import { ApiError } from '../http/reply';
import {
  areRefundable,
  type ChosenRoom,
  dayAfter,
  endOf,
  type Hotel,
  partOf,
  type Price,
  type Stay,
} from '../world';
import { type Guest, people } from '../world/people';
import { type Trip, tripsOf } from '../world/trips';
import { earnedBy, spentOn, type Transaction } from '../world/wallet';
import { type Guests, phoneKey } from './guests';
import { withRoomsLeft } from './rooms';
import { type Wallet } from './wallet';

export type Traveller = {
  firstName: string;
  lastName: string;
  email: string;
  mobile: string;
  countryCode: string;
};

export type PaymentLink = {
  link: string;
  amount: number;
  remainingAmount: number;
  linkType: 'FULL_PAYEMNT_WITH_WAIVER' | 'FULL_LINK_NO_WAIVER' | 'PART';
};

export type Booking = {
  orderNo: string;
  hotel: Hotel;
  stay: Stay;
  rooms: ChosenRoom[];
  price: Price;
  traveller: Traveller;
  /** Missing if the guest booked without signing in. */
  userId?: number;
  /** The extra charge for paying at the hotel. */
  deskFee: number;
  paid: number;
  /**
   * If the guest has paid online after all, this is the `deskFee`, because they need not pay it any
   * more. Otherwise it is 0.
   */
  waived: number;
  voucherCode: string;
  links: PaymentLink[];
  isCancelled: boolean;
  /** Identifies the stay in the link that asks for a review. */
  reviewHash: string;
  isReviewed?: boolean;
} & Pick<Trip, 'cancellation' | 'hotelIs' | 'isReserved'>;

type NewBooking = Pick<
  Booking,
  'hotel' | 'stay' | 'rooms' | 'price' | 'traveller' | 'userId' | 'deskFee' | 'paid' | 'voucherCode'
>;

export type Bookings = ReturnType<typeof createBookings>;

/** The wallet announces the credits for a stay this many days before the stay ends. */
const announcement = 14;

export function createBookings(state: { now: () => Date; guests: Guests; wallet: Wallet }) {
  const { now, guests, wallet } = state;
  const bookings = new Map<string, Booking>();
  /**
   * The bookings that guests have made since the server started. Only these reduce the number of
   * free rooms.
   */
  const made: Booking[] = [];
  const spentVouchers = new Set<string>();

  const keep = (booking: Omit<Booking, 'links'>, linkName: string): Booking => {
    const kept = { ...booking, links: openLinks(booking, linkName) };
    bookings.set(kept.orderNo, kept);
    return kept;
  };

  for (const guest of people) {
    for (const trip of tripsOf(guest, now())) {
      keep(fromTrip(trip, guest), `plink-${trip.orderNo.slice(2)}`);
    }
  }

  const find = (orderNo: string): Booking => {
    const booking = bookings.get(orderNo);
    if (!booking) throw new ApiError(404, 'There is no such booking.');
    return booking;
  };

  /**
   * The guest's bookings, the earliest check-in first. They include bookings that the guest made
   * with the same phone number before signing in.
   */
  const of = (guest: Guest): Booking[] =>
    [...bookings.values()]
      .filter((booking) => belongsTo(booking, guest))
      .sort((one, other) => one.stay.checkIn.getTime() - other.stay.checkIn.getTime());

  const isOver = ({ stay }: Booking): boolean => endOf(stay) <= now();

  return {
    find,
    of,
    isOver,

    /** The hotel with the rooms that are still free on these days. */
    leftOf: (hotel: Hotel, stay: Pick<Stay, 'checkIn' | 'checkOut'>): Hotel =>
      withRoomsLeft(hotel, stay, made),

    /** The guest's past stays with a check-out on the day `since` or later. */
    staysOf: (guest: Guest, since: Date): Booking[] =>
      of(guest).filter(
        (booking) => !booking.isCancelled && isOver(booking) && booking.stay.checkOut >= since,
      ),

    /** Credits that the guest will get for future stays. */
    promisedTo: (guest: Guest): Transaction[] =>
      of(guest)
        .filter(
          (booking) =>
            !booking.isCancelled &&
            !booking.isReserved &&
            !isOver(booking) &&
            booking.stay.checkOut <= dayAfter(now(), announcement),
        )
        .map((booking) => ({ ...earnedBy(booking), status: 'UPCOMING', text: 'After your stay' })),

    /**
     * Finds a booking of this guest. If it belongs to another guest, the error says that it does
     * not exist.
     */
    findOwn(guest: Guest, orderNo: string): Booking {
      const booking = find(orderNo);
      if (!belongsTo(booking, guest)) throw new ApiError(404, 'There is no such booking.');
      return booking;
    },

    withReviewHash: (hash: string): Booking | undefined =>
      [...bookings.values()].find(({ reviewHash }) => reviewHash === hash),

    isVoucherSpent: (code: string): boolean => spentVouchers.has(code),

    make(details: NewBooking): Booking {
      const guest = guests.withId(details.userId);
      if (details.voucherCode !== '') spentVouchers.add(details.voucherCode);
      if (guest && details.price.credits > 0) wallet.add(guest, spentOn(details));
      const booking = keep(
        {
          ...details,
          orderNo: `TV${randomInt(10_000_000, 99_999_999)}`,
          waived: 0,
          isCancelled: false,
          reviewHash: randomBytes(6).toString('hex'),
        },
        `plink-${randomBytes(6).toString('hex')}`,
      );
      made.push(booking);
      return booking;
    },

    /** Finds the booking of a payment link. Refuses a link that can no longer be used. */
    findLink(code: string): { booking: Booking; link: PaymentLink } {
      for (const booking of bookings.values()) {
        const link = booking.links.find((candidate) => candidate.link === code);
        if (link) return { booking, link };
      }
      throw new ApiError(404, 'This payment link is no longer open.');
    },

    payLink(booking: Booking, { link: code, amount }: PaymentLink) {
      booking.paid += amount;
      booking.waived = booking.deskFee;
      delete booking.isReserved;
      booking.links = openLinks(booking, code);
    },

    cancel(booking: Booking) {
      booking.isCancelled = true;
      booking.links = [];
      if (!areRefundable(booking.rooms)) return;
      spentVouchers.delete(booking.voucherCode);
      const guest = guests.withId(booking.userId);
      if (guest && booking.price.credits > 0) {
        wallet.add(guest, { ...spentOn(booking), status: 'CREDIT', title: 'Credits returned' });
      }
    },
  };
}

export function dueFor({ price, deskFee, paid, waived, isCancelled }: Omit<Booking, 'links'>) {
  return isCancelled ? 0 : Math.max(0, price.total + deskFee - paid - waived);
}

function belongsTo({ userId, traveller }: Booking, guest: Guest): boolean {
  return userId === undefined ? phoneKey(traveller) === phoneKey(guest) : userId === guest.userId;
}

function openLinks(booking: Omit<Booking, 'links'>, name: string): PaymentLink[] {
  if (dueFor(booking) === 0) return [];
  const { price, paid, deskFee } = booking;
  const rest = { remainingAmount: 0, amount: price.total - paid };
  if (paid > 0) return [{ ...rest, link: `${name}-rest`, linkType: 'FULL_LINK_NO_WAIVER' }];

  const part = partOf(price.total);
  return [
    {
      ...rest,
      link: `${name}-full`,
      linkType: deskFee > 0 ? 'FULL_PAYEMNT_WITH_WAIVER' : 'FULL_LINK_NO_WAIVER',
    },
    { link: `${name}-part`, amount: part, remainingAmount: price.total - part, linkType: 'PART' },
  ];
}

function fromTrip(trip: ReturnType<typeof tripsOf>[number], guest: Guest): Omit<Booking, 'links'> {
  return {
    ...trip,
    isCancelled: trip.cancelled ?? false,
    paid: Math.ceil(trip.price.total * trip.paid),
    traveller: guest,
    userId: guest.userId,
    deskFee: 0,
    waived: 0,
    voucherCode: '',
    reviewHash: `rv-${trip.orderNo.slice(-3)}`,
  };
}
