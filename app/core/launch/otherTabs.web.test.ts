import { combineReducers, type Reducer } from '@reduxjs/toolkit';
import { appReducer } from '#/state/app/slice';
import { bookingReducer } from '#/state/booking/slice';
import { profileReducer } from '#/state/profile/slice';
import { createAppStore } from '#/state/store/createAppStore';
import { type RootState } from '#/state/store/rootState';
import { plugInStore } from '#/state/store/storeRef';
import { selectPaymentNotice, createOtherPaymentCheck } from '../payment/doubts';
import { followOtherTabs } from './otherTabs';

function open() {
  const reducer = combineReducers({
    appReducer,
    bookingReducer,
    profileReducer,
  }) as unknown as Reducer<RootState>;
  const store = createAppStore(reducer);
  plugInStore(store);
  return store;
}

beforeAll(followOtherTabs);

test('this tab follows a guest who signs in or out in another one', async () => {
  const { getState } = open();
  const hear = (isLoggedIn: boolean) => {
    const record = { isLoggedIn, userData: { mobile: '9000000001' } };
    const fields = Object.entries(record).map(([name, value]) => [name, JSON.stringify(value)]);
    const newValue = JSON.stringify(Object.fromEntries(fields));
    window.dispatchEvent(new StorageEvent('storage', { key: 'persist:profile', newValue }));
  };
  hear(true);
  expect(getState().profileReducer).toMatchObject({ isLoggedIn: true });

  // The browser of the tests cannot reload a page. It logs an error instead, which shows that the
  // app has tried to reload.
  const complaint = jest.spyOn(console, 'error').mockImplementation();
  hear(true);
  expect(complaint).not.toHaveBeenCalled();
  hear(false);
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(String(complaint.mock.lastCall?.[0])).toContain('navigation');
});

test('a page that the browser restores from memory shows the notice of a later payment', async () => {
  const store = open();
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

test('this tab notices a payment that another tab has started and ended', async () => {
  open();
  const hasOtherBegun = createOtherPaymentCheck();
  localStorage.setItem('lastPaymentBegun', '1');
  window.dispatchEvent(new StorageEvent('storage', { key: 'lastPaymentBegun', newValue: '1' }));
  await new Promise((resolve) => setTimeout(resolve));
  expect(hasOtherBegun()).toBe(true);
});

test('a moment after a payment in another tab, this tab loads its bookings again', () => {
  jest.useFakeTimers();
  const { getState } = open();
  const hear = (newValue: string | null) =>
    window.dispatchEvent(new StorageEvent('storage', { key: 'doubt:order_1', newValue }));
  const countChanges = () => getState().bookingReducer.changes;
  hear('{}');
  jest.runAllTimers();
  expect(countChanges()).toBe(0);
  hear(null);
  // If the guest has signed out there, this tab reloads first.
  expect(countChanges()).toBe(0);
  jest.runAllTimers();
  expect(countChanges()).toBe(1);
  jest.useRealTimers();
});
