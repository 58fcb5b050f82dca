import { logError } from '@tarvilo/base';
import { call, select } from 'typed-redux-saga';
import { PpdApi } from '#/state/property/api';
import { readPriceRequest } from '#/state/property/priceRequest';
import {
  selectPdpData,
  selectPdpStackData,
  selectShownHotel,
  selectTotalOccupancy,
} from '#/state/property/selectors';
import { selectStay } from '#/state/property/stay';
import { type PdpStackEntry } from '#/state/property/types';
import { isSameStay } from '#/state/search/stay';
import { type RootState } from '#/state/store/rootState';

/**
 * Returns the coupon for a price request with other dates. If no coupon is applied, the function
 * returns the deal's coupon, because that coupon may be valid for the new dates.
 */
export function selectWantedCoupon(state: RootState) {
  const { couponDetails } = selectPdpData(state).data;
  const openersCoupon = selectShownHotel(state)?.itemData.couponCode;
  const isKept = couponDetails?.couponApplied || !openersCoupon;
  return isKept ? couponDetails?.code : openersCoupon;
}

/** For each open hotel, the request that led to its last price: its rooms, codes and credits. */
let choices = new WeakMap<PdpStackEntry, ReturnType<typeof readPriceRequest>>();

export function* rememberChoice() {
  const hotel = yield* select(selectShownHotel);
  if (!hotel) return;
  // Use the number of guests in the rooms, because the search may not have the new number yet.
  const guests = (yield* select(selectTotalOccupancy)) ?? null;
  const couponCode = yield* select(selectWantedCoupon);
  choices.set(hotel, { ...(yield* select(readPriceRequest)), couponCode, guests });
}

/**
 * Removes the codes and credits of a guest who has signed out. Open pages keep their rooms, dates
 * and the coupon of the deal or link that has opened them.
 */
export function* forgetCodes() {
  const rooms: typeof choices = new WeakMap();
  for (const hotel of yield* select(selectPdpStackData)) {
    const choice = choices.get(hotel);
    if (!choice) continue;
    const { couponCode } = hotel.itemData;
    const codes = { couponCode, voucherCode: undefined, pointsApplied: false };
    rooms.set(hotel, { ...choice, ...codes });
  }
  choices = rooms;
}

/**
 * Loads the price of what the guest had chosen before opening another hotel. If the dates or guests
 * have changed, or if a room is no longer free, the hotel chooses the rooms. The codes and credits
 * remain.
 */
export function* priceChoice(hotel: PdpStackEntry) {
  const choice = choices.get(hotel);
  if (!choice) return undefined;
  const stay = yield* select(selectStay);
  const withoutRooms = { ...choice, ...stay, roomTypeMeta: undefined };
  for (const wish of isSameStay(choice, stay) ? [choice, withoutRooms] : [withoutRooms]) {
    try {
      return (yield* call(PpdApi.patchCheckoutDetail, wish)).data;
    } catch (error) {
      logError('What was chosen at a hotel can no longer be had', error);
    }
  }
  return undefined;
}
