import { amount, asItCame, count, type Fitted, flag, needed, optional, text } from '#/lib/api/fit';

/** A link with which the guest can still pay for a booking. */
export const paymentLink = {
  link: needed(text),
  amount: needed(amount),
  remainingAmount: amount,
  linkType: text,
};

/** A booking. In a list, a booking has fewer fields than on its own page. Amounts are in rupees. */
export const booking = {
  orderNo: text,
  ...optional({
    hotelName: text,
    hotelAddress: text,
    hotelImage: text,
    /** "hotels-in-<city>/<hotel>.html" */
    hotelUrl: text,
    hotelCityUrl: text,
    hotelLat: count,
    hotelLong: count,
    map: text,
    hotelStatus: count,
    guestStatus: count,
    bookingType: count,
    labelText: text,
    labelSubText: text,
    labelColor: text,
    checkInDate: text,
    checkOutDate: text,
    checkInTime: text,
    checkOutTime: text,
    nights: count,
    rooms: count,
    /** The number of guests in each room. */
    occupancy: [count],
    ratePlanSummary: [{ text }],
    mealPlan: text,
    markupSubTotal: amount,
    rackRatePrice: amount,
    discount: amount,
    markupDiscountedPrice: amount,
    redeemedPoints: amount,
    markupFees: amount,
    tax: amount,
    giftVoucherAmount: amount,
    waivedAmount: amount,
    amountPaid: amount,
    amountToBePaid: amount,
    totalSaving: amount,
    totalAmount: amount,
    guestDetails: [asItCame<object>()],
    points_to_credit: { message: text },
    cancelPolicyMsg: text,
    cancelDisplayMsg: text,
    cancellationPolices: { title: text, description: [text], noShowPolicy: text },
    isCancellable: flag,
    cancelReasons: [text],
    allowOtherReason: flag,
    paymentLinks: [paymentLink],
  }),
};

export type PaymentLink = Fitted<typeof paymentLink>;
export type BookingDetail = Fitted<typeof booking>;
