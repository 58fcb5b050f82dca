import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { persistSlice } from '../../core/persistSlice';
import { type City } from './api';

interface HomeState {
  popularCities: City[];
  status: 'idle' | 'loading' | 'failed';
}

const initialState: HomeState = { popularCities: [], status: 'idle' };

const homeSlice = createSlice({
  name: 'home',
  initialState,
  reducers: {
    getCities(state) {
      state.status = 'loading';
    },
    getCitiesSuccess(state, { payload }: PayloadAction<City[]>) {
      state.popularCities = payload;
      state.status = 'idle';
    },
    getCitiesFailure(state) {
      state.status = 'failed';
    },
  },
});

export const { getCities, getCitiesSuccess, getCitiesFailure } = homeSlice.actions;
export const homeReducer = persistSlice('home', ['popularCities'], homeSlice.reducer);
