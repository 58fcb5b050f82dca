import { type ApiRequest } from '../http/request';
import { type Booking, dueFor } from '../state/bookings';
import { areRefundable, creditsEarnedBy, dayText, nightsOf, shortDay, stayTimes } from '../world';
import { banners } from './banners';
import { frontPicture, hotelPath } from './hotel';
import { cancellationTerms, noShowTerms } from './policies';

const green = '#1AAE72';

const guestStatus = { toCome: 0, stayed: 2, cancelled: 3 };

const cancelReasons = ['Change of plans', 'Found another hotel', 'Booked the wrong dates'];

/** A booking for the list, the detail page and the confirmation, which use the same format. */
export function bookingRecord(request: ApiRequest, booking: Booking, isOver: boolean) {
  const { hotel, stay, rooms, price, links, isCancelled, hotelIs } = booking;
  const hasPosition = hotelIs !== 'closed-without-position';
  const nights = nightsOf(stay);
  const due = dueFor(booking);
  return {
    orderNo: booking.orderNo,
    hotelName: hotel.name,
    hotelAddress: `${hotel.street}, ${hotel.locality.name}, ${hotel.city.name}`,
    hotelImage: frontPicture(request, hotel),
    hotelUrl: hotelPath(hotel).slice(1),
    ...(hotelIs !== 'closed-outside-cities' && { hotelCityUrl: `hotels-in-${hotel.city.slug}` }),
    hotelLat: hasPosition ? hotel.position.latitude : 0,
    hotelLong: hasPosition ? hotel.position.longitude : 0,
    map: `${request.address}/demo/place/${hotel.id}`,
    hotelStatus: hotelIs === undefined ? 1 : 0,
    guestStatus: isCancelled
      ? guestStatus.cancelled
      : isOver
        ? guestStatus.stayed
        : guestStatus.toCome,
    bookingType: booking.isReserved ? 0 : 1,
    ...label(booking, isOver),

    checkInDate: dayText(stay.checkIn),
    checkOutDate: dayText(stay.checkOut),
    // The app expects "12 PM" here, but "12:00 PM" on the hotel's page.
    checkInTime: stayTimes.checkIn.replace(':00', ''),
    checkOutTime: stayTimes.checkOut.replace(':00', ''),
    nights,
    rooms: rooms.length,
    guests: stay.guests,
    occupancy: rooms.map(({ guests }) => guests),
    ratePlanSummary: summaryOf(booking).map((text) => ({ text })),
    mealPlan: rooms.every(({ plan }) => plan.code === 'CP') ? 'CP' : 'EP',
    guestDetails: Array.from({ length: stay.guests }, () => ({})),

    rackRatePrice: price.rack,
    markupSubTotal: price.rooms,
    discount: price.discount,
    markupDiscountedPrice: price.discounted,
    redeemedPoints: price.credits,
    markupFees: price.fees + booking.deskFee,
    tax: price.tax,
    giftVoucherAmount: price.voucher,
    waivedAmount: booking.waived,
    amountPaid: booking.paid,
    amountToBePaid: due,
    totalSaving: price.saving + booking.waived,
    totalAmount: booking.paid + due,

    ...(!isCancelled && {
      points_to_credit: {
        message: `${creditsEarnedBy(price.discounted)} credits after your stay`,
      },
    }),
    ...cancellation(booking, isOver),
    paymentLinks: links,
    bucketedPaymentLinks: links,
    bannerReferral: banners(request).referral,
    // The road to this hill town is sometimes closed.
    ...(hotel.city.name === 'Meghshikhar' && {
      bannerDisruptionAlert: banners(request).disruption,
    }),
    bannerServiceGuaranteeProgram: banners(request).guarantee,
  };
}

function label(booking: Booking, isOver: boolean) {
  if (booking.isCancelled) {
    return {
      labelText: 'Cancelled',
      labelColor: '#C43D3D',
      ...(booking.paid > 0 && {
        labelSubText: areRefundable(booking.rooms) ? 'Refunded' : 'Not refunded',
      }),
    };
  }
  if (isOver) return { labelText: 'Completed', labelColor: '#5B6478' };
  const labelSubText = paymentText(booking);
  return booking.isReserved
    ? { labelText: 'Reserved', labelSubText, labelColor: '#D1622C' }
    : { labelText: 'Confirmed', labelSubText, labelColor: green };
}

/** How much of a booking is paid, as a text. */
export function paymentText(booking: Booking): string {
  if (booking.isReserved) return 'Not paid';
  if (dueFor(booking) === 0) return 'Paid';
  return booking.paid > 0 ? 'Part paid' : 'Pay at hotel';
}

function summaryOf({ rooms }: Booking): string[] {
  const texts = rooms.map(
    ({ type, plan }) =>
      `${type.title}, ${plan.description[0]?.toLowerCase()}${plan.description.slice(1)}`,
  );
  return [...new Set(texts)].map(
    (text) => `${texts.filter((other) => other === text).length} x ${text}`,
  );
}

function cancellation(booking: Booking, isOver: boolean) {
  if (booking.isCancelled || isOver) {
    return { isCancellable: false, cancelReasons: [], allowOtherReason: false };
  }
  const isFree = areRefundable(booking.rooms);
  return {
    cancelPolicyMsg: 'Cancellation policy',
    cancelDisplayMsg: isFree
      ? `Free until you check in on ${shortDay(booking.stay.checkIn)}`
      : 'These rooms are not refunded',
    cancellationPolices: {
      title: 'Cancellation policy',
      description: cancellationTerms(isFree),
      noShowPolicy: noShowTerms,
    },
    isCancellable: true,
    cancelReasons,
    allowOtherReason: true,
  };
}
