import { type Dispatch, type Store } from '@reduxjs/toolkit';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { type RootState } from './rootState';

export const useAppDispatch = useDispatch.withTypes<Dispatch>();
/** For event handlers: reads the state without rendering again when the state changes. */
export const useAppStore = useStore.withTypes<Store<RootState>>();
export const useAppSelector = useSelector.withTypes<RootState>();
