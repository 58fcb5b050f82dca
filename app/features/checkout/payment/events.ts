/*
 * Turns the property state into analytics events for the start of a checkout, a finished payment
 * and a booking to be paid at the hotel. The first event comes from a saga that reads the current
 * state, while the other two are plain functions that get a state from their caller. The checkout
 * and payment events share one description, so their fields stay comparable.
 */
import { logError } from '@tarvilo/base';
import { select } from 'typed-redux-saga';
import {
  InitiateCheckout,
  PaymentDone,
  PaymentDoneE,
  TentativeConversion,
} from '#/core/analytics/bookingEvents';
import { selectUserData } from '#/state/profile/selectors';
import { PaymentModeType } from '#/state/property/constants';
import { selectIsCreditApplied, selectPdpData } from '#/state/property/selectors';
import { type pushCheckoutAnalytics } from '#/state/property/slice';
import { getChosenRoomTypes, selectStay } from '#/state/property/stay';
import { type RootState } from '#/state/store/rootState';

/** Returns undefined for a missing amount, so that the event does not contain this amount. */
const roundUp = (amount?: number) => (amount === undefined ? undefined : Math.ceil(amount));

/**
 * Takes the whole state instead of selecting by itself, so it serves both as a selector in the
 * saga and as a plain call on a state kept from earlier.
 */
function describeCheckout(state: RootState) {
  const { data } = selectPdpData(state);
  // Total and tax are rounded up separately, and the price without tax is the difference of the
  // rounded values. For example, 1180.2 and 180.1 become 1181 and 181, which leaves 1000. A
  // missing tax counts as 0, but a missing total leaves the difference undefined.
  const total = roundUp(data.grandTotal);
  const tax = roundUp(data.tax);
  return {
    discounted_price: data.discountedPrice,
    currency: 'INR',
    tax,
    hotel_id: data.propertyId,
    rooms: data.rooms,
    checkin_date: data.checkIn,
    checkout_date: data.checkOut,
    is_PAH_available: data.payAtHotel?.pahApplicable,
    room_type: getChosenRoomTypes(data.roomTypeMeta),
    grand_total: total,
    coupon_discount: data.discount?.amount,
    coupon_code: data.discount?.couponCode,
    city: data.city,
    nights: data.nights,
    guests: selectStay(state).guests,
    grand_total_wo_gst: total === undefined ? undefined : total - (tax ?? 0),
    available_tarvcredits: selectUserData(state).totalPoints,
  };
}

export function* _pushCheckoutAnalytics({ payload }: ReturnType<typeof pushCheckoutAnalytics>) {
  try {
    const { paymentType, userDetailsError } = payload;
    const { data } = yield* select(selectPdpData);
    // Runs describeCheckout on the current state. The spread of these attributes must come first
    // in the event, because for payment at the hotel a later `grand_total` replaces theirs. For
    // other types the spread of `false` adds nothing.
    const attributes = yield* select(describeCheckout);
    InitiateCheckout({
      ...attributes,
      ...(paymentType === PaymentModeType.PAY_AT_HOTEL && {
        grand_total: roundUp(data.payAtHotel?.grandTotal),
      }),
      redeemedPoints: Number(yield* select(selectIsCreditApplied)),
      payment_type: paymentType,
      userDetailsError,
    });
  } catch (error) {
    logError('_pushCheckoutAnalytics', error);
  }
}

// `state` is from the moment when the guest started to pay, because they may have opened another
// hotel since then. These functions catch all errors. Otherwise an event that cannot be sent would
// look like a failed payment.

export function reportPayment(state: RootState, payment_type: string, booking_id: string) {
  try {
    const attributes = describeCheckout(state);
    // Both events report the rounded grand total as the amount, and both get the same booking id.
    const payment_amount = attributes.grand_total;
    PaymentDoneE({ ...attributes, payment_type, payment_amount, booking_id });
    PaymentDone({ ...attributes, payment_type, payment_amount, booking_id });
  } catch (error) {
    logError('The payment events could not be sent', error);
  }
}

export function reportBookingAtHotel(state: RootState, booking_id: string) {
  try {
    // Builds its own fields instead of using describeCheckout. The total goes out unrounded here,
    // and the paid amount is 0.
    const { data } = selectPdpData(state);
    TentativeConversion({
      discounted_price: data.discountedPrice,
      currency: 'INR',
      hotel_id: data.id,
      hotel_name: data.propertyName,
      rooms: data.rooms,
      checkin_date: data.checkIn,
      room_type: getChosenRoomTypes(data.roomTypeMeta),
      grand_total: data.grandTotal,
      checkout_date: data.checkOut,
      city: data.address?.cityName,
      nights: data.totalNights,
      guests: data.totalOccupancy,
      payment_type: 'Pay@Hotel',
      payment_amount: 0,
      booking_id,
      total_saving: data.totalSaving,
    });
  } catch (error) {
    logError('The booking event could not be sent', error);
  }
}
