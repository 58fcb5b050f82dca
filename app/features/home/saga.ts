import { type PayloadAction } from '@reduxjs/toolkit';
import { logError, Toast } from '@tarvilo/base';
import {
  all,
  call,
  put,
  type SagaGenerator,
  select,
  takeEvery,
  takeLatest,
  takeLeading,
} from 'typed-redux-saga';
import { ERROR_CONSTANTS, Utils } from '#/core/constants';
import { tellFailure } from '#/core/errors/tellFailure';
import { isOnShow } from '#/core/navigation/ownRoute';
import { TABS } from '#/core/navigation/routes';
import { payLink } from '#/core/payment/payLink';
import { showFailure, underLoader } from '#/core/sagas';
import { count, fit, type Fitted, needed, type Shape, text } from '#/lib/api/fit';
import { dropStoredAnswers } from '#/state/app/slice';
import { selectHomeData } from '#/state/home/selectors';
import {
  contactGDO,
  dataFetchingFailed,
  dataFetchingSucceeded,
  fetchBannerModal,
  fetchBannerModalFailed,
  fetchBannerModalSucceeded,
  fetchHomeData,
  payBooking,
  openMapLink,
  sendInvoice,
  updateCitiesData,
} from '#/state/home/slice';
import { selectIsLoggedIn, selectIsProfileDataFetched } from '#/state/profile/selectors';
import { getUserDetail } from '#/state/profile/slice';
import { type RootState } from '#/state/store/rootState';
import { HomeAPI } from './api';
import { homeMapper } from './mappers';

export function* homeSaga() {
  yield* all([
    takeLatest([fetchHomeData, dropStoredAnswers], loadPage),
    takeLatest([fetchHomeData, dropStoredAnswers], loadCities),
    takeLatest(fetchBannerModal, loadBannerTerms),
    takeLeading(payBooking, pay),
    takeEvery(sendInvoice, mailInvoice),
    takeLatest(contactGDO, callHotel),
    takeLatest(openMapLink, showMap),
  ]);
}

function* loadPage() {
  const isLoggedIn = yield* select(selectIsLoggedIn);
  const isProfileDataFetched = yield* select(selectIsProfileDataFetched);
  try {
    const { data } = yield* call(HomeAPI.fetchHomeApi);
    // The server may still send bookings after the guest has signed out or the session has ended.
    if (!(yield* select(selectIsLoggedIn))) delete data.bookings;
    const home = homeMapper(data);
    const { homeData: shown } = yield* select(selectHomeData);
    // If nothing has changed, keep the old object. A new object would make the whole page render
    // again, perhaps while the guest is opening another page.
    const isNew = !shown || JSON.stringify(home) !== JSON.stringify(shown);
    yield* put(dataFetchingSucceeded(isNew ? home : shown));
  } catch (error) {
    yield* put(dataFetchingFailed());
    const { homeData } = yield* select(selectHomeData);
    const { FETCHING_HOME_DATA } = ERROR_CONSTANTS;
    yield* showFailure(error, TABS.SEARCH, fetchHomeData(), !!homeData, FETCHING_HOME_DATA);
    return;
  }
  if (isLoggedIn && !isProfileDataFetched) yield* put(getUserDetail({ isQuiet: true }));
}

function* loadCities() {
  try {
    yield* put(updateCitiesData(yield* call(HomeAPI.fetchCitiesData)));
  } catch (error) {
    logError('The cities could not be loaded', error);
    const { appReducer, homeReducer } = yield* select((state: RootState) => state);
    // Show the toast only if the app has no cities at all. If the home page has failed too, show no
    // toast, because its "Try again" button also loads the cities.
    const isMissed = !homeReducer.searchAllCities?.length;
    const isTold = TABS.SEARCH in { ...appReducer.pageErrors, ...appReducer.failedLoads };
    if (isMissed && !isTold && isOnShow(TABS.SEARCH)) {
      Toast.show(ERROR_CONSTANTS.FETCHING_CITIES_DATA, true);
    }
  }
}

function* loadBannerTerms({ payload: url }: PayloadAction<string>) {
  try {
    const { data } = yield* call(HomeAPI.fetchHomeBannerData, url);
    yield* put(fetchBannerModalSucceeded(data));
  } catch {
    // If the app has loaded the terms before, the guest can still read the old terms.
    if ((yield* select(selectHomeData)).bannerModalData) return;
    yield* put(fetchBannerModalFailed());
    Toast.show(ERROR_CONSTANTS.FETCHING_BANNER_MODAL_DATA, true);
  }
}

const pay = ({ payload: endpoint }: PayloadAction<string>) =>
  payLink(async () => {
    type Answer = { data: { paymentLink: { link: string } } };
    const { data } = await HomeAPI.getApiResponse<Answer>(endpoint);
    return data.paymentLink.link;
  });

function* mailInvoice({ payload: endpoint }: PayloadAction<string>) {
  try {
    const ask = () => HomeAPI.getApiResponse<{ message: string }>(endpoint);
    Toast.show((yield* underLoader(ask, ERROR_CONSTANTS.STILL_UNDER_WAY)).message);
  } catch (error) {
    tellFailure(error);
  }
}

function* callHotel({ payload: endpoint }: PayloadAction<string>) {
  const contact = yield* lookUp(endpoint, { mobile: needed(text) });
  if (contact) Utils.openDialScreen(contact.mobile);
}

function* showMap({ payload: endpoint }: PayloadAction<string>) {
  const place = yield* lookUp(endpoint, { latitude: needed(count), longitude: needed(count) });
  if (place) Utils.openMaps({ q: `${place.latitude},${place.longitude}` });
}

/**
 * Loads data that another app needs, such as a phone number for the dialler. Returns undefined if
 * this fails or takes too long, because the other app must not open late.
 */
function* lookUp<Kind extends Shape>(
  endpoint: string,
  shape: Kind,
): SagaGenerator<Fitted<Kind> | undefined> {
  try {
    const ask = () => HomeAPI.getApiResponse<{ data: unknown }>(endpoint);
    return fit(shape, (yield* underLoader(ask)).data);
  } catch (error) {
    tellFailure(error);
    return undefined;
  }
}
