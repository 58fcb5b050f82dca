import { type Hotel, type PaymentType } from './hotels';
import { standingCoupon, type Coupon } from './offers';
import {
  areRefundable,
  chooseRooms,
  nightsOf,
  roomPrice,
  roomRackRate,
  sum,
  type ChosenRoom,
  type Stay,
} from './stay';

export type Order = {
  hotel: Hotel;
  stay: Stay;
  rooms: ChosenRoom[];
  coupon?: Coupon;
  /** Rupees that the guest wants to pay with credits and with a gift voucher. */
  credits?: number;
  voucher?: number;
};

/** All amounts are in whole rupees. Each amount is calculated from the amounts above it. */
export type Price = {
  /** The price of the rooms: `rack` is the official full price, `rooms` is today's price. */
  rack: number;
  rooms: number;
  discount: number;
  discounted: number;
  fees: number;
  tax: number;
  credits: number;
  voucher: number;
  /** The amount that is left to pay. */
  total: number;
  saving: number;
};

/** Above this price for a room and night, the higher tax applies. */
const luxury = 7500;

export function priceOf({ hotel, stay, rooms, coupon, ...wanted }: Order): Price {
  const nights = nightsOf(stay);
  const overStay = (rate: typeof roomPrice) =>
    nights * sum(rooms.map((room) => rate(hotel, stay, room)));

  const subTotal = overStay(roomPrice);
  const { percent = 0, rupees = 0 } = coupon ?? {};
  const discount = Math.min(subTotal, Math.round((subTotal * percent) / 100) + rupees);
  const discounted = subTotal - discount;
  const taxRate = discounted / (rooms.length * nights) > luxury ? 0.18 : 0.12;
  const tax = Math.round(discounted * taxRate);

  const bill = discounted + hotel.serviceFee + tax;
  const credits = Math.min(bill, wanted.credits ?? 0);
  const voucher = Math.min(bill - credits, wanted.voucher ?? 0);
  const rack = Math.max(overStay(roomRackRate), subTotal);
  return {
    rack,
    rooms: subTotal,
    discount,
    discounted,
    fees: hotel.serviceFee,
    tax,
    credits,
    voucher,
    total: bill - credits - voucher,
    saving: rack - discounted,
  };
}

/** The hotel's offer for guests who have chosen nothing yet. */
export function usualOrder(hotel: Hotel, stay: Stay): Order {
  return { hotel, stay, rooms: chooseRooms(hotel, stay.guests), coupon: standingCoupon(hotel) };
}

/** The credits that a guest earns with a stay at this price. */
export const creditsEarnedBy = (rupees: number): number => Math.floor(rupees / 20);

export type PaymentMode = {
  id: number;
  type: PaymentType;
  name: string;
  mode: 'PAY_NOW' | 'PART_PAYMENT' | 'PAY_AT_HOTEL';
  amount: number;
  enable: boolean;
  confirmPaymentMode: boolean;
  convenienceFeeAmount: number;
  gstInclusive: boolean;
  alertText?: string;
};

/** The first payment of guests who pay in two parts. */
export const partOf = (total: number): number => Math.ceil(total * 0.25);

export function paymentModes({ hotel, rooms, coupon }: Order, { total }: Price): PaymentMode[] {
  const usual = {
    enable: true,
    confirmPaymentMode: false,
    convenienceFeeAmount: 0,
    gstInclusive: true,
  };
  // There is no choice if credits or a voucher pay for everything.
  if (total === 0) {
    return [{ ...usual, id: 1, type: 'FULL', name: 'Confirm booking', mode: 'PAY_NOW', amount: 0 }];
  }
  const modes: Record<PaymentType, PaymentMode> = {
    FULL: { ...usual, id: 1, type: 'FULL', name: 'Pay Now', mode: 'PAY_NOW', amount: total },
    PART: {
      ...usual,
      id: 2,
      type: 'PART',
      name: 'Part Pay',
      mode: 'PART_PAYMENT',
      amount: partOf(total),
    },
    PAH: {
      ...usual,
      id: 3,
      type: 'PAH',
      name: 'Pay at Hotel',
      mode: 'PAY_AT_HOTEL',
      amount: total + hotel.deskFee,
      enable: areRefundable(rooms),
      confirmPaymentMode: true,
      convenienceFeeAmount: hotel.deskFee,
      alertText: 'Rooms are subject to availability',
    },
  };
  return hotel.paymentTypes
    .filter((type) => type !== 'PAH' || !coupon?.prepaidOnly)
    .map((type) => modes[type]);
}
