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
    latestUntil(getPropertyDetailsData, pageChanges, inTurn(loadHotel)),
    latestUntil(updateRoomData, pageChanges, inTurn(changeRooms)),
    latestUntil(couponUpdate, pageChanges, inTurn(applyCode)),
    latestUntil(updateCredits, pageChanges, inTurn(changeCredits)),
    latestUntil(updateStateDetails, pageChanges, inTurn(changeStay)),
    // The price that it asks for takes a turn of its own, and doesn't wait for the credits.
    latestUntil(guestSignedIn, pageChanges, priceForMember),
    latestUntil(fetchNearByHotels, pageChanges, loadNearbyHotels),
    takeLatest(pushPdpScreen, syncLastSearch),
    takeLatest([callApiForPdp, navigateBackToPdp, forgetGuest], loadTopHotel),
  ]);
}
