import { homeReducer } from '#/state/home/slice';
import { getPDPDataSuccess, pdpReducer, updateCredits } from '#/state/property/slice';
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
const nobody = { gstin: null, gstCompanyName: null, gstAddress: null };

test.each([
  ['ticked', true, company],
  ['unticked', false, nobody],
])('a company whose box is %s, and all that lowers the price', (_, isTicked, sent) => {
  const { store } = openStore({ homeReducer, pdpReducer, searchReducer, travellerDetailsReducer });
  const traveller = { title: 'Ms', firstName: 'Kavya', lastName: 'Menon' };
  store.dispatch(initTravellerDetails(traveller));
  store.dispatch(updateGst(company.gstin));
  store.dispatch(updateGstCompName(company.gstCompanyName));
  store.dispatch(updateGstAdd(company.gstAddress));
  store.dispatch(updateHaveGst(isTicked));
  const giftVoucher = { voucherApplied: true, amount: 500, voucherCode: 'GIFT500', msg: '' };
  const couponDetails = { code: 'MANGO10', couponApplied: true, msg: '' };
  store.dispatch(getPDPDataSuccess({ giftVoucher, couponDetails }));
  store.dispatch(updateCredits(true));

  const payment = { isPayAtHotel: false, paymentModeType: 'FULL', paymentModeId: 1 };
  const request = readCheckoutRequest(store.getState(), payment);
  const savings = { giftVoucher: 'GIFT500', couponCode: 'MANGO10', isAppliedPoints: 1 };
  expect(request).toMatchObject({ ...traveller, ...sent, ...savings });
});
