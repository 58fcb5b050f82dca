/*
 * Serves the endpoints that price a stay, list its coupons, send a one-time password and place the
 * order. The price and the order both come from the quote function, which works everything out
 * again from the request at hand, so no price is kept between calls. An order with nothing to
 * collect now becomes a booking at once, after the phone number is confirmed. Any other order is
 * opened with callbacks that recheck the stay and make the booking later.
 */
import { bodyText, demand, requiredText } from '../../http/fields';
import { readHotel } from '../../http/hotel';
import { ApiError, data } from '../../http/reply';
import { type ApiRequest } from '../../http/request';
import { get, post, postOnce, v1, v3 } from '../../http/router';
import { offerRecord } from '../../records/offer';
import { type Traveller } from '../../state/bookings';
import { createCodes } from '../../state/codes';
import { phoneKey } from '../../state/guests';
import {
  couponsListedBy,
  findHotel,
  hasRooms,
  holdsParty,
  offerCategories,
  type PaymentMode,
} from '../../world';
import { type Feature } from '../feature';
import { orderPrefix, priceRecord } from './price-record';
import { quote, type Quote } from './quote';

/** The fields that every order must have besides the stay and the traveller. */
const orderForm = [
  ...['gstin', 'gstCompanyName', 'gstAddress', 'userSource'],
  ...['roomTypeMeta', 'couponCode', 'giftVoucher', 'isAppliedPoints'],
];

/** The endpoints from the first price of a stay to the order that pays for the stay. */
export const checkout: Feature = (state) => {
  const { sessions, bookings, orders, now, log, bookingPassword } = state;
  // The endpoint that issues passwords and confirmTraveller must share this one object, because a
  // password issued for a phone key is redeemed under the same key.
  const codes = createCodes(now, () => bookingPassword);

  // Returns quietly if the number is confirmed and throws otherwise. The result of redeem is not
  // used, so a wrong password can stop the order only by an error thrown there.
  const confirmTraveller = (request: ApiRequest, traveller: Traveller) => {
    const guest = sessions.find(request);
    // A signed-in guest needs no password for their own number, but does need one when booking
    // with a different number.
    if (guest && phoneKey(guest) === phoneKey(traveller)) return;
    const otp = bodyText(request, 'otp');
    if (!otp) throw new ApiError(400, 'Please confirm your number with a one-time password.');
    codes.redeem(phoneKey(traveller), otp);
  };

  return [
    post(v3('checkout/details'), (request) => {
      demand(request, 'couponCode', 'pointsApplied', 'redeemedPoints');
      return data(priceRecord(request, quote(state, request)));
    }),

    get(v3('checkout/paymentOffers'), (request) => {
      // For example, "ord-12" becomes 12. A missing orderId becomes NaN, which equals no id.
      const hotel = findHotel(Number(request.query.get('orderId')?.replace(orderPrefix, '')));
      if (!hotel) throw new ApiError(400, 'There is no such "orderId".');
      return data(
        Object.fromEntries(
          Object.entries(offerCategories).map(([category, texts]) => [
            category,
            {
              ...texts,
              coupons: Object.fromEntries(
                couponsListedBy(hotel)
                  .filter((coupon) => coupon.category === category)
                  .map((coupon) => [coupon.code, offerRecord(request, coupon)]),
              ),
            },
          ]),
        ),
      );
    }),

    post(v1('checkout/payathotel'), (request) => {
      demand(request, 'propertyId', 'checkIn', 'ctaType', 'ctaId', 'userSource', 'email');
      const phone = {
        countryCode: requiredText(request, 'countryCode'),
        mobile: requiredText(request, 'mobile'),
      };
      // The key is built from the same two fields that readTraveller reads, so the later order
      // finds this password if it names the same number.
      const code = codes.issue(phoneKey(phone));
      log(`[demo server] Booking password for ${phone.countryCode} ${phone.mobile}: ${code}`);
      return data(null, `A one-time password was sent to ${phone.mobile}`);
    }),

    postOnce(v3('checkout/payment'), (request) => {
      demand(request, ...orderForm);
      const offer = quote(state, request);
      // This and readTraveller run before confirmTraveller, so an order with a refused price or a
      // missing name never gets as far as redeeming the password.
      const mode = chosenMode(request, offer);
      const traveller = readTraveller(request);
      const { hotel, stay, rooms, price, guest, voucherCode } = offer;
      const userId = guest?.userId;
      const details = { hotel, stay, rooms, price, traveller, userId, voucherCode };

      // An amount below 1 means that there is nothing to collect online, for example when a
      // voucher and credits cover the price. Such an order is booked like one paid at the hotel,
      // with paid set to 0.
      if (mode.mode === 'PAY_AT_HOTEL' || mode.amount < 1) {
        confirmTraveller(request, traveller);
        const deskFee = mode.convenienceFeeAmount;
        return data({ bookingId: bookings.make({ ...details, deskFee, paid: 0 }).orderNo });
      }
      // No booking exists yet at this point. The first callback makes it and records the amount as
      // paid. The second reads the hotel again, because the one in the offer shows the rooms left
      // when the quote was made. Without a session the points count as 0, which is enough for an
      // order that uses 0 credits.
      const { gatewayOrderId, tempBookingId } = orders.open(
        mode.amount,
        () => bookings.make({ ...details, deskFee: 0, paid: mode.amount }).orderNo,
        // While the guest was paying, another booking may have used the rooms, the voucher or the
        // credits.
        () =>
          hasRooms(bookings.leftOf(readHotel(request), stay), rooms) &&
          !bookings.isVoucherSpent(voucherCode) &&
          (guest?.points ?? 0) >= price.credits,
      );
      return data({ gatewayOrderId, tempBookingId, attempt: 1 });
    }),
  ];
};

/**
 * Finds the way to pay that the guest has chosen. Refuses the order if its coupon or voucher is
 * refused, because the stay would cost more than the page has shown.
 */
function chosenMode(request: ApiRequest, offer: Quote): PaymentMode {
  const { hotel, stay, modes, couponProblem, voucherProblem } = offer;
  // The details endpoint reports this case as not available and still answers, but an order must
  // stop here.
  if (!holdsParty(hotel, stay.guests)) {
    throw new ApiError(416, 'There are not enough rooms left. Please choose other dates.');
  }
  const problem = couponProblem ?? voucherProblem;
  // The comparison is with undefined because an empty text is also a refusal. It gets the general
  // message instead.
  if (problem !== undefined) throw new ApiError(400, problem || 'This coupon cannot be used.');
  // The type must match exactly, but ids are compared as text, so 3 and "3" choose the same mode.
  const mode = modes.find(
    ({ id, type }) =>
      type === request.body['ctaType'] && String(id) === String(request.body['ctaId']),
  );
  // Refuses both a mode that is not in the list and one that is listed but not enabled.
  if (!mode?.enable) throw new ApiError(400, 'This hotel cannot be paid that way.');
  return mode;
}

/**
 * Only the last name may be left out. The mobile number and country code also form the key by
 * which confirmTraveller checks the password.
 */
function readTraveller(request: ApiRequest): Traveller {
  return {
    firstName: requiredText(request, 'firstName'),
    lastName: bodyText(request, 'lastName'),
    email: requiredText(request, 'email'),
    mobile: requiredText(request, 'mobile'),
    countryCode: requiredText(request, 'countryCode'),
  };
}
