import { Toast } from '@tarvilo/base';
import { call, put, takeLatest } from 'redux-saga/effects';
import { ApiError, ERROR_CONSTANTS } from '#/core/constants';
import { dropStoredAnswers, updateErrorInfo } from '#/state/app/slice';
import { toErrorInfo } from '#/core/errors/ApiError';
import { dataFetchingSucceeded, fetchHomeData, updateCitiesData } from '#/state/home/slice';
import { type CitiesData, type HomeData } from '#/state/home/types';
import { TABS } from '#/core/navigation/routes';
import { HomeAPI } from './api';

function* loadHome() {
  try {
    const home: HomeData = yield call(HomeAPI.fetchHomeApi);
    yield put(dataFetchingSucceeded(home));
    yield call(loadCities);
  } catch (error) {
    const errorInfo = toErrorInfo(error, TABS.SEARCH);
    if (errorInfo) yield put(updateErrorInfo(errorInfo));
    // A refused session has been told already, and a second toast would hide why.
    else if (!(error instanceof ApiError.CommonApiError)) {
      Toast.show(ERROR_CONSTANTS.FETCHING_HOME_DATA, true);
    }
  }
}

function* loadCities() {
  try {
    const cities: CitiesData = yield call(HomeAPI.fetchCitiesData);
    yield put(updateCitiesData(cities));
  } catch {
    Toast.show(ERROR_CONSTANTS.FETCHING_CITIES_DATA, true);
  }
}

export function* homeSaga() {
  yield takeLatest([fetchHomeData, dropStoredAnswers], loadHome);
}
