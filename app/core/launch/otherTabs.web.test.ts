import { combineReducers, type Reducer } from '@reduxjs/toolkit';
import { appReducer } from '#/state/app/slice';
import { profileReducer } from '#/state/profile/slice';
import { createAppStore } from '#/state/store/createAppStore';
import { type RootState } from '#/state/store/rootState';
import { plugInStore } from '#/state/store/storeRef';
import { selectPaymentNotice } from '../payment/doubts';
import { followOtherTabs } from './otherTabs';

test('a page that comes back from memory learns of a payment that was begun meanwhile', async () => {
  const reducer = combineReducers({ appReducer, profileReducer }) as unknown as Reducer<RootState>;
  const store = createAppStore(reducer);
  plugInStore(store);
  followOtherTabs();
  const doubt = { attempt: 'order_1', guest: '', text: 'Not confirmed yet' };
  localStorage.setItem('doubt:order_1', JSON.stringify(doubt));

  const show = async (persisted: boolean) => {
    window.dispatchEvent(Object.assign(new Event('pageshow'), { persisted }));
    await new Promise((resolve) => setTimeout(resolve));
    return selectPaymentNotice(store.getState());
  };
  expect(await show(false)).toBe('');
  expect(await show(true)).toBe(doubt.text);
});
