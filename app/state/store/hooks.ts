import { type Dispatch, type Store } from '@reduxjs/toolkit';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { type RootState } from './rootState';

export const useAppDispatch = useDispatch.withTypes<Dispatch>();
/** To read the state when something is pressed, without rendering again when it changes. */
export const useAppStore = useStore.withTypes<Store<RootState>>();
export const useAppSelector = useSelector.withTypes<RootState>();
