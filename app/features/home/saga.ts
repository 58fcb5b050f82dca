import { call, put, takeLatest } from 'redux-saga/effects';
import { updateErrorInfo } from '../../core/app/slice';
import { toErrorInfo } from '../../core/errors/ApiError';
import { fetchHomeData, updateCitiesData } from '../../core/home/slice';
import { type CitiesData } from '../../core/home/types';
import { TABS } from '../../core/navigation/routes';
import { ERROR_MESSAGE } from '../../core/texts/errorMessages';
import { fetchCities } from './api';

const unknownError = {
  errorTitle: ERROR_MESSAGE.SOMETHING_WENT_WRONG,
  errorMessage: ERROR_MESSAGE.FETCHING_CITIES_DATA,
  onScreen: TABS.SEARCH,
};

function* loadCities() {
  try {
    const cities: CitiesData = yield call(fetchCities);
    yield put(updateCitiesData(cities));
  } catch (error) {
    yield put(updateErrorInfo(toErrorInfo(error, TABS.SEARCH) ?? unknownError));
  }
}

export function* homeSaga() {
  yield takeLatest(fetchHomeData, loadCities);
}
