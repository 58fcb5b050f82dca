import { type Action } from '@reduxjs/toolkit';
import { all, takeEvery, takeLatest } from 'typed-redux-saga';
import { latestUntil } from '#/core/sagas';
import { forgetGuest } from '#/state/app/slice';
import { guestSignedIn } from '#/state/profile/slice';
import { OfferType } from '#/state/property/constants';
import {
  callApiForPdp,
  couponUpdate,
  dropPdpScreens,
  fetchNearByHotels,
  getAvailabilitySuccess,
  getPropertyDetailsData,
  navigateBackToPdp,
  pushPdpScreen,
  updateCredits,
  updateRoomData,
  updateStateDetails,
} from '#/state/property/slice';
import { updateLastSearchData } from '#/state/search/slice';
import { forgetCodes, rememberChoice } from './choices';
import { applyCode } from './codes';
import {
  loadHotel,
  loadNearbyHotels,
  loadTopHotel,
  renewNearbyHotels,
  syncLastSearch,
} from './loading';
import { changeRooms, changeStay, priceAnew, priceForMember } from './repricing';
import { takeTurns } from './turns';

/** These actions change the top hotel, so they cancel the requests for the previous hotel. */
const pageChanges = [pushPdpScreen, navigateBackToPdp, dropPdpScreens, forgetGuest];

const { COUPON, REMOVE, VOUCHER } = OfferType;

const codeFor = (...types: OfferType[]) => ({
  match: (action: Action): action is ReturnType<typeof couponUpdate> =>
    couponUpdate.match(action) && types.includes(action.payload.type),
});

export function* watchPDPSaga() {
  const inTurn = yield* takeTurns();
  yield* all([
    // A page loads its hotel and the first price when it opens, and when the guest returns to it.
    takeLatest(pushPdpScreen, syncLastSearch),
    takeLatest([callApiForPdp, navigateBackToPdp, forgetGuest], loadTopHotel),
    latestUntil(getPropertyDetailsData, pageChanges, inTurn(loadHotel)),
    latestUntil(fetchNearByHotels, pageChanges, loadNearbyHotels),
    takeLatest([updateLastSearchData, guestSignedIn], renewNearbyHotels),

    takeEvery(getAvailabilitySuccess, rememberChoice),
    takeEvery(forgetGuest, forgetCodes),

    // Each of these changes requests a new price.
    latestUntil(updateStateDetails, pageChanges, inTurn(changeStay)),
    latestUntil(updateRoomData, pageChanges, inTurn(changeRooms)),
    latestUntil(updateCredits, pageChanges, inTurn(priceAnew)),
    // Coupons and vouchers have a watcher each, because a stay can have both. With a single
    // watcher, a voucher would cancel the request for a coupon.
    latestUntil(codeFor(COUPON), pageChanges, inTurn(applyCode)),
    latestUntil(codeFor(VOUCHER, REMOVE), pageChanges, inTurn(applyCode)),
    // `priceForMember` runs without `inTurn`, because it dispatches `updateCredits`. With `inTurn`,
    // the worker of `updateCredits` would wait until the credits have loaded.
    latestUntil(guestSignedIn, pageChanges, priceForMember),
  ]);
}
