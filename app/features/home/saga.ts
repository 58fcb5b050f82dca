import { type PayloadAction } from '@reduxjs/toolkit';
import { Toast } from '@tarvilo/base';
import { all, call, put, select, takeLatest, takeLeading } from 'typed-redux-saga';
import { ERROR_CONSTANTS, Utils } from '#/core/constants';
import { tellFailure } from '#/core/errors/tellFailure';
import { TABS } from '#/core/navigation/routes';
import { payLink, showNotPaid } from '#/core/payment/payLink';
import { neverCut, showFailure } from '#/core/sagas';
import { dropStoredAnswers, hideFullScreenLoader, showFullScreenLoader } from '#/state/app/slice';
import { selectHomeData } from '#/state/home/selectors';
import {
  contactGDO,
  dataFetchingFailed,
  dataFetchingSucceeded,
  fetchBannerModal,
  fetchBannerModalFailed,
  fetchBannerModalSucceeded,
  fetchHomeData,
  initializePayWithLink,
  openMapLink,
  sendInvoice,
  updateCitiesData,
} from '#/state/home/slice';
import { selectIsLoggedIn, selectIsProfileDataFetched } from '#/state/profile/selectors';
import { getUserDetail } from '#/state/profile/slice';
import { HomeAPI } from './api';
import { homeMapper } from './mappers';

export function* homeSaga() {
  yield* all([
    takeLatest([fetchHomeData, dropStoredAnswers], loadPage),
    takeLatest(fetchBannerModal, loadBannerTerms),
    takeLeading(initializePayWithLink, pay),
    takeLatest(sendInvoice, mailInvoice),
    takeLatest(contactGDO, callHotel),
    takeLatest(openMapLink, showMap),
  ]);
}

function* loadPage() {
  const isLoggedIn = yield* select(selectIsLoggedIn);
  const isProfileDataFetched = yield* select(selectIsProfileDataFetched);
  try {
    const { data } = yield* call(HomeAPI.fetchHomeApi);
    // The server may still know a guest who has left, or whose session has ended here.
    if (!(yield* select(selectIsLoggedIn))) delete data.bookings;
    yield* put(dataFetchingSucceeded(homeMapper(data)));
  } catch (error) {
    yield* put(dataFetchingFailed());
    const { homeData } = yield* select(selectHomeData);
    const { FETCHING_HOME_DATA } = ERROR_CONSTANTS;
    yield* showFailure(error, TABS.SEARCH, fetchHomeData(), !!homeData, FETCHING_HOME_DATA);
    return;
  }
  yield* call(loadCities);
  if (isLoggedIn && !isProfileDataFetched) yield* put(getUserDetail({ isQuiet: true }));
}

function* loadCities() {
  try {
    yield* put(updateCitiesData(yield* call(HomeAPI.fetchCitiesData)));
  } catch {
    Toast.show(ERROR_CONSTANTS.FETCHING_CITIES_DATA, true);
  }
}

function* loadBannerTerms({ payload: url }: PayloadAction<string>) {
  try {
    const { data } = yield* call(HomeAPI.fetchHomeBannerData, url);
    yield* put(fetchBannerModalSucceeded(data));
  } catch {
    // Those that were loaded before can still be read.
    if ((yield* select(selectHomeData)).bannerModalData) return;
    yield* put(fetchBannerModalFailed());
    Toast.show(ERROR_CONSTANTS.FETCHING_BANNER_MODAL_DATA, true);
  }
}

const pay = neverCut(function* ({ payload: endpoint }: PayloadAction<string>) {
  yield* put(showFullScreenLoader());
  try {
    const { data } = yield* call(
      HomeAPI.getApiResponse<{ data: { paymentLink: { link: string } } }>,
      endpoint,
    );
    yield* call(payLink, data.paymentLink.link);
  } catch (error) {
    showNotPaid(error);
  }
  yield* put(hideFullScreenLoader());
});

function* mailInvoice({ payload: endpoint }: PayloadAction<string>) {
  yield* underLoader(endpoint, ({ message }: { message: string }) => Toast.show(message));
}

function* callHotel({ payload: endpoint }: PayloadAction<string>) {
  yield* underLoader(endpoint, ({ data }: { data: { mobile: string } }) => {
    Utils.openDialScreen(data.mobile);
  });
}

function* showMap({ payload: endpoint }: PayloadAction<string>) {
  type Reply = { data: { latitude: number; longitude: number } };
  yield* underLoader(endpoint, ({ data: { latitude, longitude } }: Reply) => {
    Utils.openMaps({ q: `${latitude},${longitude}` });
  });
}

function* underLoader<Reply>(endpoint: string, show: (reply: Reply) => void) {
  yield* put(showFullScreenLoader());
  try {
    show(yield* call(HomeAPI.getApiResponse<Reply>, endpoint));
  } catch (error) {
    tellFailure(error);
  } finally {
    yield* put(hideFullScreenLoader());
  }
}
