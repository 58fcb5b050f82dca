import { platformName } from '@tarvilo/base';
import { select } from 'typed-redux-saga';
import { Utils } from '#/core/constants';
import {
  selectCouponCode,
  selectGiftVoucher,
  selectIsCreditApplied,
  selectPropertyAddress,
  selectPropertyId,
  selectRoomTypeMeta,
} from '#/state/property/selectors';
import { type initPayment } from '#/state/property/slice';
import { selectStay } from '#/state/property/stay';
import { selectTraveller } from './selectors';

export type Payment = ReturnType<typeof initPayment>['payload'];

/** What a booking carries while the guest has no coupon. */
const NO_COUPON = 'DEZURARI';

/** The whole booking, for an order of the gateway or for a stay that is paid at the hotel. */
export function* readCheckoutRequest({ paymentModeId, paymentModeType, otp }: Payment) {
  const traveller = yield* select(selectTraveller);
  const { firstName, lastName, email, mobile, countryCode, title, haveGSTIN } = traveller;
  const { city, locality } = (yield* select(selectPropertyAddress)) ?? {};
  return {
    ...(yield* select(selectStay)),
    propertyId: yield* select(selectPropertyId),
    firstName,
    lastName,
    email,
    mobile,
    countryCode,
    // The company of an earlier booking stays in the form, unseen.
    gstin: (haveGSTIN && traveller.gstin) || null,
    gstCompanyName: (haveGSTIN && traveller.gstCompName) || null,
    gstAddress: (haveGSTIN && traveller.gstAdd) || null,
    ctaType: paymentModeType,
    ctaId: paymentModeId,
    roomTypeMeta: Utils.processRooms((yield* select(selectRoomTypeMeta)) ?? {}),
    isPushProfile: false,
    userSource: platformName,
    isAppliedPoints: Number(yield* select(selectIsCreditApplied)),
    city,
    locality,
    couponCode: (yield* select(selectCouponCode)) || NO_COUPON,
    giftVoucher: (yield* select(selectGiftVoucher))?.voucherCode || '',
    title,
    otp,
  };
}

/** Asks for the password that proves the traveller's phone. */
export function* readPasswordRequest({ paymentModeId, paymentModeType }: Payment) {
  const { mobile, countryCode, email } = yield* select(selectTraveller);
  return {
    userSource: `CONSUMER_${platformName.toUpperCase()}`,
    mobile,
    countryCode,
    email,
    ctaType: paymentModeType,
    ctaId: paymentModeId,
    propertyId: yield* select(selectPropertyId),
    checkIn: (yield* select(selectStay)).checkIn,
  };
}
