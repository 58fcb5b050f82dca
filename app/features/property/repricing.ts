import { logError, Toast } from '@tarvilo/base';
import { call, put, select } from 'typed-redux-saga';
import { Utils } from '#/core/constants';
import { navigationInfo } from '#/core/navigation/navigationRef';
import { NavigationService } from '#/core/navigation/NavigationService';
import { SCREENS } from '#/core/navigation/routes';
import { selectIsLoggedIn } from '#/state/profile/selectors';
import { PpdApi } from '#/state/property/api';
import { OfferType } from '#/state/property/constants';
import { readPriceRequest } from '#/state/property/priceRequest';
import {
  selectIsCreditApplied,
  selectIsMetaDataAvailable,
  selectPdpData,
  selectPdpStackData,
  selectRoomUpdate,
  selectUserDetails,
} from '#/state/property/selectors';
import {
  type couponUpdate,
  couponUpdateFailure,
  getAvailabilitySuccess,
  noRoomSelected,
  updateCredits,
  updateOrderOfRooms,
  updateRedeemableCredits,
  type updateRoomData,
  updateUiState,
} from '#/state/property/slice';
import { selectHasStayPassed, selectStay } from '#/state/property/stay';
import { type PropertyPrice } from '#/state/property/types';
import {
  selectCurrentSearchData,
  selectLastSearchedData,
  selectSearchCardData,
} from '#/state/search/selectors';
import { updateSearchCardData, updateSearchData } from '#/state/search/slice';
import { ProductSearchType } from '#/state/search/types';
import { loadTopHotel, showNewStay } from './loading';

const { COUPON, REMOVE, VOUCHER } = OfferType;

type PriceRequest = Partial<Parameters<typeof PpdApi.patchCheckoutDetail>[0]>;

/** Each change lays its own wish over what makes the price at present. */
function* askForPrice(change?: PriceRequest) {
  // The price before this one may just have come in, and is not to be seen any more.
  yield* put(updateUiState({ showPriceLoader: true }));
  const request = yield* select(readPriceRequest);
  const { data } = yield* call(PpdApi.patchCheckoutDetail, { ...request, ...change });
  yield* call(addNewRoomTypes, data);
  return data;
}

/** Room types keep the order of the first price. Those that were not free then come last. */
function* addNewRoomTypes({ roomTypeMeta = {} }: PropertyPrice) {
  const { extraData } = yield* select(selectPdpData);
  const { roomsOrder } = extraData;
  const added = Object.keys(roomTypeMeta).filter((key) => !roomsOrder.includes(key));
  if (roomsOrder.length > 0 && added.length > 0) {
    yield* put(updateOrderOfRooms([...roomsOrder, ...added]));
  }
}

/** Prices other rooms of the rate plan that the guest is changing. */
export function* changeRooms({ payload: Occupancies }: ReturnType<typeof updateRoomData>) {
  const { data } = yield* select(selectPdpData);
  const { ratePlan, roomTypeId } = yield* select(selectRoomUpdate);
  const roomTypes = data.roomTypeMeta ?? {};
  const rooms = Utils.processRooms(roomTypes, { roomTypeId, ratePlan, Occupancies });
  const guests = rooms.reduce((sum, { occupancy }) => sum + occupancy, 0);
  if (guests === 0) {
    const roomTypeMeta = Utils.updateOccupancy(roomTypes);
    yield* put(noRoomSelected({ ...data, roomTypeMeta, totalOccupancy: 0, rooms: 0 }));
    return;
  }
  const { guests: guestsBefore } = yield* select(selectStay);
  if (guests !== guestsBefore) yield* call(searchForGuests, guests);
  const price = yield* askForPrice({ guests: guestsBefore, roomTypeMeta: rooms });
  yield* put(getAvailabilitySuccess(price));
}

/** The rooms say how many guests come. All that is searched for from here on is for as many. */
function* searchForGuests(guests: number) {
  const { checkIn, checkOut, displayCheckIn, displayCheckOut } =
    yield* select(selectLastSearchedData);
  // The card may hold days that the guest has picked but never confirmed.
  const stay = Utils.removeEmptyKeys({ checkIn, checkOut, displayCheckIn, displayCheckOut });
  const card = { ...(yield* select(selectSearchCardData)), ...stay };
  const place = yield* select(selectCurrentSearchData);
  yield* put(updateSearchCardData({ ...card, guests }));
  yield* put(
    updateSearchData({
      type: ProductSearchType.SEARCH,
      _city: { ...card, ...place, guests },
      updateRecent: true,
    }),
  );
}

/** The page has failed before it knew its hotel: the one in the state was on show before. */
function* isHotelMissing() {
  return !(yield* select(selectIsMetaDataAvailable));
}

/** Prices other days or guests. The hotel chooses the rooms. */
export function* changeStay() {
  if (yield* isHotelMissing()) {
    yield* call(loadTopHotel);
    return;
  }
  const price = yield* askForPrice({ roomTypeMeta: undefined });
  const { couponApplied, msg } = price.couponDetails ?? {};
  // A guest whose night has gone by is still reading that the stay has moved on.
  const hasPassed = yield* select(selectHasStayPassed);
  if (couponApplied && msg && !hasPassed) Toast.show(msg);
  yield* call(showNewStay, price);
}

export function* changeCredits() {
  yield* put(getAvailabilitySuccess(yield* askForPrice()));
}

/**
 * Members pay less and can redeem credits, also at a hotel that they have opened before they signed
 * in. The credits come with the record of the hotel.
 */
export function* priceForMember() {
  if (yield* isHotelMissing()) {
    yield* call(loadTopHotel);
    return;
  }
  yield* put(updateCredits(yield* select(selectIsCreditApplied)));
  yield* call(loadCredits);
}

function* loadCredits() {
  const { city, hotelName } = (yield* select(selectPdpStackData)).at(-1)?.itemData ?? {};
  const { checkIn, checkOut } = yield* select(selectStay);
  try {
    const request = { city, hotelName, checkIn, checkOut };
    const { data } = yield* call(PpdApi.getPropertyDetailData, request);
    yield* put(updateRedeemableCredits(data.zezeVodode));
  } catch (error) {
    // The price is on its way all the same.
    logError('The credits for a hotel could not be loaded', error);
  }
}

/** Applies a coupon or a gift voucher, or takes the voucher off. A refused code is no failure. */
export function* applyCode({ payload: { code, type } }: ReturnType<typeof couponUpdate>) {
  try {
    const price = yield* askForPrice(yield* getCodes(code, type));
    const { couponDetails, giftVoucher } = price;
    if (type === COUPON) {
      yield* tellOutcome('Coupon', couponDetails?.couponApplied, couponDetails?.msg);
    }
    if (type === VOUCHER) {
      yield* tellOutcome('Voucher', giftVoucher?.voucherApplied, giftVoucher?.msg);
    }
    yield* put(getAvailabilitySuccess(price));
  } catch (error) {
    const { message } = error as Error;
    yield* put(couponUpdateFailure({ message: message || 'Something went wrong' }));
    throw error;
  }
}

function* getCodes(code: string, type: OfferType) {
  if (type === COUPON) return { couponCode: code };
  const userDetails = yield* select(selectUserDetails);
  const isMember = type === VOUCHER && (yield* select(selectIsLoggedIn));
  return {
    ...((type === VOUCHER || type === REMOVE) && { voucherCode: code }),
    ...(isMember && userDetails && { userId: userDetails.userId }),
  };
}

function* tellOutcome(kind: 'Coupon' | 'Voucher', isApplied?: boolean, reason?: string) {
  if (!isApplied) {
    yield* put(couponUpdateFailure({ message: reason || `Invalid ${kind.toLowerCase()}` }));
    return;
  }
  Toast.show(`${kind} applied successfully`);
  // The guest may have left the offers already.
  if (navigationInfo.currentRouteName === SCREENS.VIEW_OFFERS) NavigationService.goBack();
}
