import { randomBytes, randomInt } from 'node:crypto';
import { ApiError } from '../http/reply';
import {
  chooseRooms,
  type ChosenRoom,
  creditsEarnedBy,
  dayAfter,
  type Hotel,
  type Price,
  priceOf,
  type Stay,
} from '../world';
import { type Guest } from '../world/people';
import { type Trip, trips } from '../world/trips';
import { type Guests, phoneKey } from './guests';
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
  /** Missing when it was booked without signing in. */
  userId?: number;
  /** What paying at the hotel adds, until the guest pays online after all. */
  deskFee: number;
  paid: number;
  waived: number;
  voucherCode: string;
  links: PaymentLink[];
  isCancelled: boolean;
  /** Names the stay in the link that asks for a review. */
  reviewHash: string;
  isReviewed?: boolean;
} & Pick<Trip, 'cancellation' | 'hotelIs' | 'isReserved'>;

export type NewBooking = Pick<
  Booking,
  'hotel' | 'stay' | 'rooms' | 'price' | 'traveller' | 'userId' | 'deskFee' | 'paid' | 'voucherCode'
>;

export type Bookings = ReturnType<typeof createBookings>;

/** Share of the price that a guest saves who pays online instead of at the hotel. */
const waiver = 0.05;
const partShare = 0.25;

export function createBookings(state: { now: () => Date; guests: Guests; wallet: Wallet }) {
  const { now, guests, wallet } = state;
  const bookings = new Map<string, Booking>();
  const spentVouchers = new Set<string>();

  const keep = (booking: Omit<Booking, 'links'>, linkName: string): Booking => {
    const kept = { ...booking, links: openLinks(booking, linkName) };
    bookings.set(kept.orderNo, kept);
    return kept;
  };

  for (const trip of trips) {
    const guest = guests.withId(trip.userId);
    if (guest) keep(fromTrip(trip, guest, now()), `plink-${trip.orderNo.slice(2)}`);
  }

  const find = (orderNo: string): Booking => {
    const booking = bookings.get(orderNo);
    if (!booking) throw new ApiError(404, 'There is no such booking.');
    return booking;
  };

  return {
    find,

    /** Also those that the guest made with the own number before signing in. */
    of: (guest: Guest): Booking[] =>
      [...bookings.values()].filter((booking) => belongsTo(booking, guest)),

    /** Somebody else's booking is as good as none. */
    findOwn(guest: Guest, orderNo: string): Booking {
      const booking = find(orderNo);
      if (!belongsTo(booking, guest)) throw new ApiError(404, 'There is no such booking.');
      return booking;
    },

    withReviewHash: (hash: string): Booking | undefined =>
      [...bookings.values()].find(({ reviewHash }) => reviewHash === hash),

    isOver: ({ stay }: Booking): boolean => stay.checkOut <= dayAfter(now(), 0),

    isVoucherSpent: (code: string): boolean => spentVouchers.has(code),

    make(details: NewBooking): Booking {
      const guest = guests.withId(details.userId);
      const { credits } = details.price;
      if (details.voucherCode !== '') spentVouchers.add(details.voucherCode);
      if (guest && credits > 0) {
        const title = 'Used for a booking';
        wallet.add(guest, {
          ...{ status: 'DEBIT', title, subTitle: details.hotel.name },
          amount: Math.min(credits, guest.points),
        });
      }
      if (guest) {
        wallet.add(guest, {
          ...{ status: 'UPCOMING', title: promiseFor(details.hotel) },
          ...{ amount: creditsEarnedBy(details.price.discounted), text: 'After your stay' },
        });
      }
      return keep(
        {
          ...details,
          orderNo: `TV${randomInt(10_000_000, 99_999_999)}`,
          waived: 0,
          isCancelled: false,
          reviewHash: randomBytes(6).toString('hex'),
        },
        `plink-${randomBytes(6).toString('hex')}`,
      );
    },

    /** The booking that a payment link belongs to, as long as the link is open. */
    findLink(code: string): { booking: Booking; link: PaymentLink } {
      for (const booking of bookings.values()) {
        const link = booking.links.find((candidate) => candidate.link === code);
        if (link) return { booking, link };
      }
      throw new ApiError(404, 'This payment link is no longer open.');
    },

    payLink({ orderNo }: Booking, { link: code, amount, linkType }: PaymentLink) {
      const booking = find(orderNo);
      booking.paid += amount;
      booking.deskFee = 0;
      delete booking.isReserved;
      if (linkType !== 'PART') booking.waived = booking.price.total - booking.paid;
      booking.links = openLinks(booking, code);
    },

    cancel(booking: Booking) {
      booking.isCancelled = true;
      booking.links = [];
      spentVouchers.delete(booking.voucherCode);
      const guest = guests.withId(booking.userId);
      if (guest) wallet.withdraw(guest, promiseFor(booking.hotel));
      if (guest && booking.price.credits > 0) {
        wallet.add(guest, {
          ...{ status: 'CREDIT', title: 'Credits returned', subTitle: booking.hotel.name },
          amount: booking.price.credits,
        });
      }
    },
  };
}

const promiseFor = ({ name }: Hotel) => `Stay at ${name}`;

export function dueFor({ price, deskFee, paid, waived, isCancelled }: Omit<Booking, 'links'>) {
  return isCancelled ? 0 : Math.max(0, price.total + deskFee - paid - waived);
}

function belongsTo({ userId, traveller }: Booking, guest: Guest): boolean {
  return userId === undefined ? phoneKey(traveller) === phoneKey(guest) : userId === guest.userId;
}

function openLinks(booking: Omit<Booking, 'links'>, name: string): PaymentLink[] {
  const due = dueFor(booking);
  if (due === 0) return [];
  if (booking.paid > 0) {
    const link = `${name}-rest`;
    return [{ link, amount: due, remainingAmount: 0, linkType: 'FULL_LINK_NO_WAIVER' }];
  }
  const { total } = booking.price;
  const part = Math.ceil(total * partShare);
  return [
    {
      link: `${name}-full`,
      amount: Math.ceil(total * (1 - waiver)),
      remainingAmount: 0,
      linkType: 'FULL_PAYEMNT_WITH_WAIVER',
    },
    { link: `${name}-part`, amount: part, remainingAmount: total - part, linkType: 'PART' },
  ];
}

function fromTrip(trip: (typeof trips)[number], guest: Guest, now: Date): Omit<Booking, 'links'> {
  const { orderNo, hotel, guests, cancelled = false, cancellation, hotelIs, isReserved } = trip;
  const checkIn = dayAfter(now, trip.checkIn);
  const stay = { checkIn, checkOut: dayAfter(checkIn, trip.nights), guests, isMember: true };
  const rooms = chooseRooms(hotel, guests);
  const price = priceOf({ hotel, stay, rooms });
  return {
    ...{ orderNo, hotel, stay, rooms, price, cancellation, hotelIs, isReserved },
    traveller: guest,
    userId: guest.userId,
    deskFee: 0,
    paid: Math.ceil(price.total * trip.paid),
    waived: 0,
    voucherCode: '',
    isCancelled: cancelled,
    reviewHash: `rv-${orderNo.slice(-3)}`,
  };
}
