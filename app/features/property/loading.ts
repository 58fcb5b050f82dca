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

/** What the request for a hotel takes of what its opener knew. A link gives all it carries. */
const requestKeys: Record<FromScreen, (keyof PropertyRequestItem)[] | undefined> = {
  [SRP]: ['city', 'hotelName', 'link'],
  [PDP]: ['city', 'hotelName', 'link'],
  [BOOKING_DETAILS]: ['city', 'hotelName', 'link'],
  [DEALS]: ['city', 'hotelName', 'couponCode', 'link'],
  [SEARCH]: ['city', 'hotelName', 'url'],
  [DEEPLINK]: undefined,
};

/** The rooms of a link count once: the guest may have changed them since. */
const roomKeys = ['occupancy[]', 'ratePlan[]', 'roomType[]'];

/** The hotels that have been on show, also those whose pages are closed. */
const seen = new WeakSet<PdpStackEntry>();

/** Loads the hotel on show, anew when the guest comes back to it. */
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

/** Not every opener knows the address of the hotel's page, but all know what it is made of. */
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
  // The stay comes first in the request, and replaces that of a link: the search may have moved on.
  const request = { ...stay, ...given, ...stay };

  const { data } = yield* call(PpdApi.getPropertyDetailData, request);
  yield* put(getPDPDataSuccess({ ...data, totalOccupancy: stay.guests ?? undefined }));
  if (shouldHitAvailability) {
    const rooms = readLinkedRooms(occupancy, roomTypes, ratePlans);
    try {
      yield* call(priceFirst, data.id, request, rooms);
    } catch (error) {
      if (rooms && isRoomGone(error)) {
        // The link is older than the last booking. The hotel offers what is left.
        tellFailure(error);
        yield* put(updateStateDetails({ reason: messageFor(error, '') }));
      } else {
        // The hotel stays on the page, below the error.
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
  // The server also refuses a coupon where there was none, and a returning guest has read the refusal.
  const isNews = couponApplied || (couponCode && !choice);
  if (hotel?.from === DEALS && !soldOut && available && isNews && msg) {
    Toast.show(msg, !couponApplied);
  }

  yield* put(updateOrderOfRooms(Object.keys(first.roomTypeMeta ?? {})));
  yield* call(showNewStay, price);
  // The rooms of a link are a choice like the guest's own.
  if (rooms) yield* call(noteOwnRooms);
  else yield* call(tellIfReplaced, [CONSTANTS.ROOMS_NOT_KEPT]);
}

/** Shows the price of a stay that is new to the page. */
export function* showNewStay(price: PropertyPrice) {
  const isClosed = price.soldOut || price.available === false;
  if (isClosed && !(yield* select(selectIsNearByAsked))) yield* put(fetchNearByHotels());
  yield* put(updateInitRoomShow(countShownRoomTypes(price)));
  yield* put(updateUiState({ searchedGuests: (yield* select(selectStay)).guests }));
  yield* put(getAvailabilitySuccess(price));
}

/** The page shows two room types at first, or all down to the last one that is chosen. */
function countShownRoomTypes({ roomTypeMeta = {} }: PropertyPrice) {
  const lastChosen = Object.values(roomTypeMeta).findLastIndex(({ ratePlans }) =>
    ratePlans.some(({ selected }) => selected),
  );
  return lastChosen > 1 ? lastChosen + 1 : undefined;
}

/** Those on the page have the prices of the stay, or of the guest, before. */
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

/** The page shows the last search: it follows what the search card says when a hotel is opened. */
export function* syncLastSearch() {
  const last = yield* select(selectLastSearchedData);
  const card = yield* select(selectSearchCardData);
  if (!isSameStay(last, card)) yield* put(updateLastSearchData({ ...last, ...getCardStay(card) }));
}
