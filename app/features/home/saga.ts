import { call, put, takeLatest } from 'redux-saga/effects';
import { type City, fetchCities } from './api';
import { getCities, getCitiesFailure, getCitiesSuccess } from './slice';

function* loadCities() {
  try {
    const cities: City[] = yield call(fetchCities);
    yield put(getCitiesSuccess(cities));
  } catch (error) {
    console.warn('Cities', error);
    yield put(getCitiesFailure());
  }
}

export function* homeSaga() {
  yield takeLatest(getCities, loadCities);
}
