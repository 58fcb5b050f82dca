import { combineReducers } from '@reduxjs/toolkit';
import { fork } from 'redux-saga/effects';
import { createAppStore } from '../core/createAppStore';
import { homeReducer, homeSaga } from '../features/home';

function* rootSaga() {
  yield fork(homeSaga);
}

const rootReducer = combineReducers({ homeReducer });

export const { store, persistor } = createAppStore(rootReducer, rootSaga);
