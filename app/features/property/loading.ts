import { AppInfoLayer, logError, Toast } from '@tarvilo/base';
import { call, put, select } from 'typed-redux-saga';
import { Utils } from '#/core/constants';
import { isRoomGone, messageFor } from '#/core/errors/ApiError';
import { tellFailure } from '#/core/errors/tellFailure';
import { PpdApi } from '#/state/property/api';
import { CONSTANTS, FromScreen } from '#/state/property/constants';
import {
  selectCouponCode,
  selectIsCreditApplied,
  selectIsNearByAsked,
  selectPropertyAddress,
  selectPropertyId,
  selectShownHotel,
} from '#/state/property/selectors';
import {
  fetchNearByHotels,
  fetchNearByHotelsFailure,
  fetchNearByHotelsSuccess,
  getAvailabilitySuccess,
  getPDPDataSuccess,
  getPropertyDetailsData,
  updateInitRoomShow,
  updateOrderOfRooms,
  updateStateDetails,
  updateUiState,
} from '#/state/property/slice';
import { selectStay } from '#/state/property/stay';
import {
  type PdpStackEntry,
  type PropertyPrice,
  type PropertyRequestItem,
} from '#/state/property/types';
import { selectLastSearchedData, selectSearchCardData } from '#/state/search/selectors';
import { updateLastSearchData } from '#/state/search/slice';
import { getCardStay, isSameStay } from '#/state/search/stay';
import { SrpAPI } from '../srp';
import { priceChoice } from './choices';
import { readLinkedRooms } from './linkedRooms';
import { noteOwnRooms, tellIfReplaced } from './replacedRooms';
import { reportSelection } from './selectionEvent';
import { showError } from './turns';

const { BOOKING_DETAILS, DEALS, DEEPLINK, PDP, SEARCH, SRP } = FromScreen;

/**
 * For each page that opens a hotel, the fields that are sent to load the hotel. A link sends all
 * its fields.
 */
const requestKeys: Record<FromScreen, (keyof PropertyRequestItem)[] | undefined> = {
  [SRP]: ['city', 'hotelName', 'link'],
  [PDP]: ['city', 'hotelName', 'link'],
  [BOOKING_DETAILS]: ['city', 'hotelName', 'link'],
  [DEALS]: ['city', 'hotelName', 'couponCode', 'link'],
  [SEARCH]: ['city', 'hotelName', 'url'],
  [DEEPLINK]: undefined,
};

/** The rooms of a link are used only once, because the guest may have changed them since. */
const roomKeys = ['occupancy[]', 'ratePlan[]', 'roomType[]'];

/** Hotels that have been loaded before, even if their pages are closed now. */
const seen = new WeakSet<PdpStackEntry>();

/** Loads the hotel of the top page, also when the guest returns to it. */
export function* loadTopHotel() {
  const entry = yield* select(selectShownHotel);
  if (!entry) return;
  const _params = getRequest(entry, seen.has(entry));
  seen.add(entry);
  yield* put(getPropertyDetailsData({ shouldHitAvailability: true, _params }));
  yield* put(updateUiState({ shareUrl: getShareUrl(entry.itemData) }));
}

function getRequest({ from, itemData }: PdpStackEntry, isLater: boolean): PropertyRequestItem {
  const keys = requestKeys[from];
  if (keys) return Object.fromEntries(keys.map((key) => [key, itemData[key]]));
  const given = Object.entries(itemData).filter(
    ([key, value]) => !Utils.isEmpty(value) && !(isLater && roomKeys.includes(key)),
  );
  return Object.fromEntries(given);
}

/** Made from city and name, because not every page that opens a hotel knows its URL. */
const getShareUrl = ({ city, hotelName }: PropertyRequestItem) =>
  `${AppInfoLayer.getApiHost()}/hotels-in-${city}/${hotelName}.html`;

export function* loadHotel(action: ReturnType<typeof getPropertyDetailsData>) {
  const { shouldHitAvailability, _params } = action.payload;
  const stay = yield* select(selectStay);
  const {
    'occupancy[]': occupancy,
    'ratePlan[]': ratePlans,
    'roomType[]': roomTypes,
    orderId,
    ...given
  } = _params;
  // The first `stay` sets the order of the query. The second `stay` replaces the dates of a link,
  // because the guest may have changed the search since.
  const request = { ...stay, ...given, ...stay };

  const { data } = yield* call(PpdApi.getPropertyDetailData, request);
  yield* put(getPDPDataSuccess({ ...data, totalOccupancy: stay.guests ?? undefined }));
  if (shouldHitAvailability) {
    const rooms = readLinkedRooms(occupancy, roomTypes, ratePlans);
    try {
      yield* call(priceFirst, data.id, request, rooms);
    } catch (error) {
      if (rooms && isRoomGone(error)) {
        // Other guests have booked the rooms of the link. Let the hotel choose from the rooms that
        // are still free.
        tellFailure(error);
        yield* put(updateStateDetails({ reason: messageFor(error, '') }));
      } else {
        // Keep showing the hotel below the error.
        yield* call(showError, error, action);
      }
    }
  }
  yield* call(reportSelection, _params);
}

function* priceFirst(
  propertyId: number | undefined,
  request: PropertyRequestItem,
  rooms: ReturnType<typeof readLinkedRooms>,
) {
  const { checkIn, checkOut, guests, couponCode, utm_medium, utm_source } = request;
  const { data: first } = yield* call(PpdApi.getAvailabilityAndPrice, {
    checkIn,
    checkOut,
    propertyId,
    guests,
    couponCode: couponCode || (yield* select(selectCouponCode)),
    pointsApplied: yield* select(selectIsCreditApplied),
    utm_source,
    utm_medium,
    roomTypeMeta: rooms,
  });
  const hotel = yield* select(selectShownHotel);
  const choice = hotel && (yield* call(priceChoice, hotel));
  const price = { ...first, ...choice };
  const { available, couponDetails, soldOut } = price;
  const { couponApplied = false, msg } = couponDetails ?? {};
  // The toast about a refused coupon appears only if the deal has a coupon. A guest who returns to
  // this hotel does not get the toast again.
  const isNews = couponApplied || (couponCode && !choice);
  if (hotel?.from === DEALS && !soldOut && available && isNews && msg) {
    Toast.show(msg, !couponApplied);
  }

  yield* put(updateOrderOfRooms(Object.keys(first.roomTypeMeta ?? {})));
  yield* call(showNewStay, price);
  // The rooms of a link count as the guest's own choice, so that `tellIfReplaced` reports later if
  // the hotel replaces them.
  if (rooms) yield* call(noteOwnRooms);
  else yield* call(tellIfReplaced, [CONSTANTS.ROOMS_NOT_KEPT]);
}

/** Shows the price after the dates or guests have changed, or the hotel was loaded. */
export function* showNewStay(price: PropertyPrice) {
  const isClosed = price.soldOut || price.available === false;
  if (isClosed && !(yield* select(selectIsNearByAsked))) yield* put(fetchNearByHotels());
  yield* put(updateInitRoomShow(countShownRoomTypes(price)));
  yield* put(updateUiState({ searchedGuests: (yield* select(selectStay)).guests }));
  yield* put(getAvailabilitySuccess(price));
}

/**
 * Number of room types that the page shows at first. The last chosen room type must be among them.
 * Undefined means the usual two.
 */
function countShownRoomTypes({ roomTypeMeta = {} }: PropertyPrice) {
  const lastChosen = Object.values(roomTypeMeta).findLastIndex(({ ratePlans }) =>
    ratePlans.some(({ selected }) => selected),
  );
  return lastChosen > 1 ? lastChosen + 1 : undefined;
}

/**
 * Loads the nearby hotels again if the page shows them, because their prices depend on the dates
 * and on the guest.
 */
export function* renewNearbyHotels() {
  if (yield* select(selectIsNearByAsked)) yield* put(fetchNearByHotels());
}

export function* loadNearbyHotels() {
  try {
    const { checkIn, checkOut, guests } = yield* select(selectStay);
    const { latitude, longitude } = (yield* select(selectPropertyAddress)) ?? {};
    const { data } = yield* call(SrpAPI.SrpApi, {
      checkIn,
      checkOut,
      latitude,
      longitude,
      excludedProperties: [String(yield* select(selectPropertyId))],
      guests,
      page: 1,
      size: 4,
      nearbySearch: true,
    });
    const { properties = [], imageDimension = '' } = data;
    yield* put(fetchNearByHotelsSuccess({ properties, imageDimension }));
  } catch (error) {
    logError('The hotels near by could not be loaded', error);
    yield* put(fetchNearByHotelsFailure());
  }
}

/** Copies dates and guests of the search card to the last search, which the hotel's page uses. */
export function* syncLastSearch() {
  const last = yield* select(selectLastSearchedData);
  const card = yield* select(selectSearchCardData);
  if (!isSameStay(last, card)) yield* put(updateLastSearchData({ ...last, ...getCardStay(card) }));
}
