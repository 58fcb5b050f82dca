import { type Action } from '@reduxjs/toolkit';
import { all, takeEvery, takeLatest } from 'typed-redux-saga';
import { latestUntil } from '#/core/sagas';
import { forgetGuest } from '#/state/app/slice';
import { guestSignedIn } from '#/state/profile/slice';
import { OfferType } from '#/state/property/constants';
import {
  callApiForPdp,
  couponUpdate,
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

/** Whatever is still under way then belongs to a hotel that is no longer on show. */
const pageChanges = [pushPdpScreen, navigateBackToPdp, forgetGuest];

const { COUPON, REMOVE, VOUCHER } = OfferType;

const codeFor = (...types: OfferType[]) => ({
  match: (action: Action): action is ReturnType<typeof couponUpdate> =>
    couponUpdate.match(action) && types.includes(action.payload.type),
});

export function* watchPDPSaga() {
  const inTurn = yield* takeTurns();
  yield* all([
    // A page that opens, or lies on top again, loads its hotel, and with it the first price.
    takeLatest(pushPdpScreen, syncLastSearch),
    takeLatest([callApiForPdp, navigateBackToPdp, forgetGuest], loadTopHotel),
    latestUntil(getPropertyDetailsData, pageChanges, inTurn(loadHotel)),
    latestUntil(fetchNearByHotels, pageChanges, loadNearbyHotels),
    takeLatest([updateLastSearchData, guestSignedIn], renewNearbyHotels),

    takeEvery(getAvailabilitySuccess, rememberChoice),
    takeEvery(forgetGuest, forgetCodes),

    // Each change then asks for a new price.
    latestUntil(updateStateDetails, pageChanges, inTurn(changeStay)),
    latestUntil(updateRoomData, pageChanges, inTurn(changeRooms)),
    latestUntil(updateCredits, pageChanges, inTurn(priceAnew)),
    // A stay can have one of each, so that a voucher does not take back the coupon before it.
    latestUntil(codeFor(COUPON), pageChanges, inTurn(applyCode)),
    latestUntil(codeFor(VOUCHER, REMOVE), pageChanges, inTurn(applyCode)),
    // The price that it asks for takes a turn of its own, and doesn't wait for the credits.
    latestUntil(guestSignedIn, pageChanges, priceForMember),
  ]);
}
