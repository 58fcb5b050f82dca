import { date, DateUnit, logError, Toast } from '@tarvilo/base';
import { call, delay, put, select, takeLatest } from 'redux-saga/effects';
import { Utils } from '#/core/constants';
import { hideFullScreenLoader, showFullScreenLoader } from '#/state/app/slice';
import { navigationInfo } from '#/core/navigation/navigationRef';
import { NavigationService } from '#/core/navigation/NavigationService';
import { SCREENS } from '#/core/navigation/routes';
import { type PlaceDetails, placesClient } from '#/lib/places/placesClient';
import { type PlacePrediction } from '#/lib/places/suggestions';
import {
  setLoadingPlaceData,
  updateCurrentSearchData,
  updateLastSearchData,
  updateRecentSearches,
  updateSearchCardData,
  updateSearchData,
} from '#/state/search/slice';
import {
  ProductSearchType,
  type SearchCardRecord,
  type SearchPlaceData,
  type SearchUpdatePayload,
} from '#/state/search/types';
import { type RootState } from '#/state/store/rootState';
import { getInitialCalendarData } from './calendar/selectableDays';
import { addRecentSearch, getRepeatedStay } from './recentSearches';
import { getSearchedPlace, type SearchedPlace } from './searchedPlace';

const { GAS, NEAR_YOU, PROPERTY, SEARCH } = ProductSearchType;

/** A new search takes the place of one whose place is still being looked up. */
export function* searchWatcher() {
  yield takeLatest(updateSearchData, search);
}

/**
 * Makes a picked place the current one and, where the guest has confirmed it, the last search.
 * Unless somebody outside must be asked, all is done before the dispatch returns: callers read the
 * new search right after it.
 */
function* search({ payload }: ReturnType<typeof updateSearchData>) {
  try {
    const found: SearchPlaceData | null = yield call(locate, payload);
    if (!found) return;
    const place = getSearchedPlace(payload, found);
    if (place) {
      yield put(updateCurrentSearchData({ type: place.type, data: place.data }));
      yield put(updateSearchCardData({ cardSearchTitle: place.title }));
    }
    if (payload.recentSearch) {
      const stay = getRepeatedStay(payload._city as SearchCardRecord, place?.title);
      yield put(updateSearchCardData(stay));
    }
    if (payload.updateRecent) yield call(confirm, place, payload.navigateToSrp);
  } finally {
    yield put(hideFullScreenLoader());
  }
}

/** What only others know about the place. Null when they don't tell; the guest has then read why. */
function* locate({ type, _city, updateLocation }: SearchUpdatePayload) {
  const isNearYouAgain = type === SEARCH && (_city as SearchCardRecord).type === NEAR_YOU;
  let found: SearchPlaceData | null = {};
  if (type === NEAR_YOU || (isNearYouAgain && updateLocation)) found = yield call(readPosition);
  if (type === GAS) found = yield call(lookUp, _city as PlacePrediction);
  return found;
}

function* readPosition() {
  yield put(showFullScreenLoader());
  try {
    const position: SearchPlaceData | null = yield call(Utils.currentLocationLtln);
    if (position?.latitude && position.longitude) return position;
  } catch (error) {
    logError('The position could not be read', error);
    Toast.show('Failed to get current location', true);
  }
  // A refusal may come at once, and the loader is not to flicker.
  yield delay(50);
  return null;
}

function* lookUp({ placeID }: PlacePrediction) {
  yield put(setLoadingPlaceData(true));
  try {
    const { location, addressComponents }: PlaceDetails = yield call(placesClient.lookUp, placeID);
    return { city: getCityName(addressComponents), ...location };
  } catch (error) {
    logError('The place could not be looked up', error);
    Toast.show('Something went wrong, please try again later.');
    return null;
  } finally {
    yield put(setLoadingPlaceData(false));
  }
}

function getCityName(addressComponents: PlaceDetails['addressComponents']) {
  const city = addressComponents.find(({ types }) =>
    types.some((type) => type === 'locality' || type === 'administrative_area_level_1'),
  );
  return city?.name ?? '';
}

function* confirm(place: SearchedPlace | undefined, navigateToSrp?: boolean) {
  const { homeReducer, searchReducer }: RootState = yield select();
  const { recentSearches, searchCardData } = searchReducer;
  const { checkIn = null, calendarDaysLimit = 365 } = searchCardData;
  const graceHour = homeReducer.homeData?.graceBookingHour ?? 0;
  // What the calendar offers can be searched.
  const { minDate } = getInitialCalendarData(graceHour, calendarDaysLimit);
  if (!date(checkIn).isSameOrAfter(minDate, DateUnit.DAY)) return;

  if (place) {
    const { title: cardSearchTitle, type, data } = place;
    const latest = { ...searchCardData, type, data, cardSearchTitle };
    yield put(updateLastSearchData(latest));
    yield put(updateRecentSearches(addRecentSearch(recentSearches, latest)));
  } else {
    yield put(updateLastSearchData(searchCardData));
  }
  // The page of a single hotel is opened by whoever offered the hotel.
  if (navigateToSrp && place?.type !== PROPERTY) {
    const refreshSrp = navigationInfo.currentRouteName === SCREENS.SRP;
    NavigationService.navigate(SCREENS.SRP, { refreshSrp });
  }
}
