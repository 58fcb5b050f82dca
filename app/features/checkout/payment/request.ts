import { platformName } from '@tarvilo/base';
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
import { type RootState } from '#/state/store/rootState';
import { selectTraveller } from './selectors';

export type Payment = ReturnType<typeof initPayment>['payload'];

/** The server expects this coupon code if the booking has no coupon. */
const NO_COUPON = 'DEZURARI';

/** Returns the request that books the stay, whether the guest pays now or at the hotel. */
export function readCheckoutRequest(
  state: RootState,
  { paymentModeId, paymentModeType, otp }: Payment,
) {
  const traveller = selectTraveller(state);
  const { firstName, lastName, email, mobile, countryCode, title, haveGSTIN } = traveller;
  const { city, locality } = selectPropertyAddress(state) ?? {};
  return {
    ...selectStay(state),
    propertyId: selectPropertyId(state),
    firstName,
    lastName,
    email,
    mobile,
    countryCode,
    // If the GST box is not ticked, its fields are hidden and may contain old text: ignore them.
    gstin: (haveGSTIN && traveller.gstin) || null,
    gstCompanyName: (haveGSTIN && traveller.gstCompName) || null,
    gstAddress: (haveGSTIN && traveller.gstAdd) || null,
    ctaType: paymentModeType,
    ctaId: paymentModeId,
    roomTypeMeta: Utils.processRooms(selectRoomTypeMeta(state) ?? {}),
    isPushProfile: false,
    userSource: platformName,
    isAppliedPoints: Number(selectIsCreditApplied(state)),
    city,
    locality,
    couponCode: selectCouponCode(state) || NO_COUPON,
    giftVoucher: selectGiftVoucher(state)?.voucherCode || '',
    title,
    otp,
  };
}

/** The request for the one-time password that confirms the traveller's phone number. */
export function readPasswordRequest(state: RootState, { paymentModeId, paymentModeType }: Payment) {
  const { mobile, countryCode, email } = selectTraveller(state);
  return {
    userSource: `CONSUMER_${platformName.toUpperCase()}`,
    mobile,
    countryCode,
    email,
    ctaType: paymentModeType,
    ctaId: paymentModeId,
    propertyId: selectPropertyId(state),
    checkIn: selectStay(state).checkIn,
  };
}
