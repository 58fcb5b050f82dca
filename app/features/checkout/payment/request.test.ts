/*
 * Checks that an order built from the store carries the guest, place, rooms and savings held
 * there. Each case fills a fresh store through the slices' own actions, then passes its state to
 * `readCheckoutRequest`. The two cases differ only in the company box.
 */
import { fit } from '#/lib/api/fit';
import { homeReducer } from '#/state/home/slice';
import { getPDPDataSuccess, pdpReducer, updateCredits } from '#/state/property/slice';
import { propertyFacts, propertyPrice } from '#/state/property/types';
import { searchReducer } from '#/state/search/slice';
import {
  initTravellerDetails,
  travellerDetailsReducer,
  updateGst,
  updateGstAdd,
  updateGstCompName,
  updateHaveGst,
} from '#/state/traveller/slice';
import { openStore } from '#test/store';
import { readCheckoutRequest } from './request';

const company = { gstin: '08ABCDE1234F1Z5', gstCompanyName: 'Kesar', gstAddress: '2 Saffron Road' };
/**
 * The request turns an unticked box into null, not false or an empty string.
 */
const nobody = { gstin: null, gstCompanyName: null, gstAddress: null };
const place = { city: 'Madhuvanta', locality: 'Amrai Bagh' };
const ratePlans = [{ ratePlanCode: 'EP', occupancy: [2, 1] }];

test.each([
  ['ticked', true, company],
  ['unticked', false, nobody],
])(
  'an order contains the guests, rooms and price, with the company box %s',
  (_, isTicked, sent) => {
    const { store } = openStore({
      homeReducer,
      pdpReducer,
      searchReducer,
      travellerDetailsReducer,
    });
    const traveller = { title: 'Ms', firstName: 'Kavya', lastName: 'Menon' };
    store.dispatch(initTravellerDetails(traveller));
    // The company fields are filled in both cases, so the unticked case proves that leftover text
    // is not sent.
    store.dispatch(updateGst(company.gstin));
    store.dispatch(updateGstCompName(company.gstCompanyName));
    store.dispatch(updateGstAdd(company.gstAddress));
    store.dispatch(updateHaveGst(isTicked));
    const giftVoucher = { voucherApplied: true, amount: 500, voucherCode: 'GIFT500', msg: '' };
    const couponDetails = { code: 'MANGO10', couponApplied: true, msg: '' };
    const roomTypeMeta = { room_5: { roomTypeId: 5, ratePlans } };
    const { address } = fit(propertyFacts, { address: place });
    const price = fit(propertyPrice, { roomTypeMeta, giftVoucher, couponDetails });
    store.dispatch(getPDPDataSuccess({ address, ...price }));
    store.dispatch(updateCredits(true));

    const payment = { isPayAtHotel: false, paymentModeType: 'FULL', paymentModeId: 1 };
    const request = readCheckoutRequest(store.getState(), payment);
    // Applied credits are sent as a number, so true becomes 1. Without a coupon, `couponCode`
    // would hold the fallback code instead.
    const savings = { giftVoucher: 'GIFT500', couponCode: 'MANGO10', isAppliedPoints: 1 };
    expect(request).toMatchObject({ ...traveller, ...place, ...sent, ...savings });
    // `toMatchObject` also compares array lengths, so occupancy [2, 1] of one plan must give
    // exactly two rooms, in that order.
    expect(request.roomTypeMeta).toMatchObject([{ occupancy: 2 }, { occupancy: 1 }]);
  },
);
