/*
 * Turns a finished quote into the record that the page shows, with totals, rooms, coupon, voucher
 * and ways to pay. The totals are copied from the quote, while the tables of prices per number of
 * guests are worked out here for each room type and plan. If the stay is not available, the chosen
 * rooms and payment modes are left out, but the totals stay.
 */
import { type ApiRequest } from '../../http/request';
import { priceMessage } from '../../records/hotel';
import { offerRecord } from '../../records/offer';
import { planRecord, roomRecord } from '../../records/room';
import {
  creditsEarnedBy,
  dayText,
  holdsParty,
  nightsOf,
  type RatePlan,
  roomPrice,
  roomRackRate,
  type RoomType,
  sum,
} from '../../world';
import { type Quote } from './quote';

/**
 * Before the guest has placed an order, the order's id is this prefix followed by the id of the
 * hotel.
 */
export const orderPrefix = 'ord-';

/** A price in the form that the hotel's page expects. */
export function priceRecord(request: ApiRequest, quote: Quote) {
  const { hotel, stay, guest, price, coupon, modes } = quote;
  const soldOut = hotel.freeRooms === 0;
  // A hotel can have free rooms and still be unavailable, because the party does not fit into
  // them. Then soldOut and available are both false.
  const available = !soldOut && holdsParty(hotel, stay.guests);
  // Emptying the list makes the room count 0 and leaves every rate plan unselected below. The
  // price message still counts the rooms of the quote.
  const rooms = available ? quote.rooms : [];
  // The rack price and the markup price are divided by this number to give prices per night, so
  // 9000 for 3 nights is shown as 3000.
  const nights = nightsOf(stay);
  // If the hotel has no such mode, the record says that it does not apply and falls back to the
  // ordinary total.
  const payAtHotel = modes.find(({ type }) => type === 'PAH');
  // When a requested coupon is refused, this can be the hotel's standing coupon instead. The
  // record then carries that coupon's code, the refusal as its message, and couponApplied as
  // false.
  const offer = coupon && offerRecord(request, coupon);
  // Only a missing field marks the first price. An empty giftVoucher already counts as a later
  // request, which gets no initialCouponDetails.
  const isFirstPrice = request.body['giftVoucher'] === undefined;

  return {
    checkIn: dayText(stay.checkIn),
    checkOut: dayText(stay.checkOut),
    soldOut,
    available,
    rooms: rooms.length,
    totalNights: nights,
    nights,
    totalOccupancy: stay.guests,
    maxAllowedRooms: hotel.roomLimit,
    city: hotel.city.name,
    orderId: orderPrefix + hotel.id,
    roomTypeMeta: Object.fromEntries(
      hotel.roomTypes.map((type) => [
        `room_${type.id}`,
        roomTypeRecord(request, { ...quote, rooms }, type),
      ]),
    ),

    basePrice: price.rack,
    markupSubTotal: price.rooms,
    discount: { amount: price.discount, couponCode: coupon?.code ?? '' },
    markupDiscountedPrice: price.discounted,
    discountedPrice: price.discounted,
    markupFees: price.fees,
    tax: price.tax,
    convenienceFee: 0,
    redeemedPoints: price.credits,
    grandTotal: price.total,
    totalSaving: price.saving,
    totalMarkupPrice: price.rooms / nights,
    rackPrice: price.rack / nights,
    priceMsg: priceMessage(quote.rooms.length),

    couponDetails: {
      ...offer,
      code: coupon?.code ?? '',
      couponApplied: coupon !== undefined && quote.couponProblem === undefined,
      msg: quote.couponProblem ?? (coupon ? `${coupon.code} applied` : ''),
    },
    ...(isFirstPrice && offer && { initialCouponDetails: { couponDetails: offer } }),
    giftVoucher: {
      voucherApplied: quote.voucherCode !== '',
      amount: price.voucher,
      voucherCode: quote.voucherCode,
      msg: quote.voucherProblem ?? '',
    },
    pointsToCredit: { message: `Earn <b>${creditsEarnedBy(price.discounted)}</b> credits` },
    payAtHotel: {
      pahApplicable: payAtHotel?.enable ?? false,
      grandTotal: payAtHotel?.amount ?? price.total,
    },
    paymentMode: available ? modes : [],
    ...(guest && {
      userDetails: {
        userId: guest.userId,
        firstName: guest.firstName,
        lastName: guest.lastName,
        email: guest.email,
        mobile: guest.mobile,
      },
    }),
  };
}

function roomTypeRecord(request: ApiRequest, quote: Quote, type: RoomType) {
  const { hotel, rooms } = quote;
  // The fields after the spread replace fields of the same name from roomRecord.
  return {
    ...roomRecord(request, hotel, type),
    rooms: type.freeRooms,
    roomCountText: type.freeRooms === 1 ? 'room left' : 'rooms left',
    soldOut: type.freeRooms === 0,
    ratePlans: type.ratePlans.map((plan) => {
      // Types and plans are compared by identity, so the rooms must hold the very objects found in
      // this hotel's list, as readRooms ensures. Copies with equal ids would match nothing.
      const occupancy = rooms
        .filter((room) => room.type === type && room.plan === plan)
        .map(({ guests }) => guests);
      // Two rooms of this plan for 2 guests and 1 guest give the occupancy [2, 1] and mark the
      // plan as selected. With no such room the list is empty and the sum is 0.
      return {
        ...planRecord(plan),
        selected: sum(occupancy) > 0,
        occupancy,
        // The app adds the details from the hotel's own record.
        details: [],
        sumPriceDetails: byGuests(quote, type, plan, roomPrice),
        sumRackPriceDetails: byGuests(quote, type, plan, roomRackRate),
      };
    }),
  };
}

/**
 * Calls the given rate function once for each possible number of guests in one room. A capacity of
 * 3 gives the keys 1, 2 and 3, whatever the size of the party.
 */
function byGuests(
  { hotel, stay }: Quote,
  type: RoomType,
  plan: RatePlan,
  rate: typeof roomPrice,
): Record<string, number> {
  return Object.fromEntries(
    Array.from({ length: hotel.roomCapacity }, (_, index) => [
      index + 1,
      rate(hotel, stay, { type, plan, guests: index + 1 }),
    ]),
  );
}
