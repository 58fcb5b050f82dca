import { all, takeLatest } from 'typed-redux-saga';
import { latestUntil } from '#/core/sagas';
import { forgetGuest } from '#/state/app/slice';
import { guestSignedIn } from '#/state/profile/slice';
import {
  callApiForPdp,
  couponUpdate,
  fetchNearByHotels,
  getPropertyDetailsData,
  navigateBackToPdp,
  pushPdpScreen,
  updateCredits,
  updateRoomData,
  updateStateDetails,
} from '#/state/property/slice';
import { loadHotel, loadNearbyHotels, loadTopHotel, syncLastSearch } from './loading';
import { applyCode, changeCredits, changeRooms, changeStay, priceForMember } from './repricing';
import { takeTurns } from './turns';

/** Whatever is still under way then belongs to a hotel that is no longer on show. */
const pageChanges = [pushPdpScreen, navigateBackToPdp, forgetGuest];

export function* watchPDPSaga() {
  const inTurn = yield* takeTurns();
  yield* all([
    // A page that opens, or lies on top again, loads its hotel, and with it the first price.
    takeLatest(pushPdpScreen, syncLastSearch),
    takeLatest([callApiForPdp, navigateBackToPdp, forgetGuest], loadTopHotel),
    latestUntil(getPropertyDetailsData, pageChanges, inTurn(loadHotel)),
    latestUntil(fetchNearByHotels, pageChanges, loadNearbyHotels),

    // Each change then asks for a new price.
    latestUntil(updateStateDetails, pageChanges, inTurn(changeStay)),
    latestUntil(updateRoomData, pageChanges, inTurn(changeRooms)),
    latestUntil(updateCredits, pageChanges, inTurn(changeCredits)),
    latestUntil(couponUpdate, pageChanges, inTurn(applyCode)),
    // The price that it asks for takes a turn of its own, and doesn't wait for the credits.
    latestUntil(guestSignedIn, pageChanges, priceForMember),
  ]);
}
