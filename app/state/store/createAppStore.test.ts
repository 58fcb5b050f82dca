/*
 * Checks that `createAppStore` keeps its watchers apart and restarts one that fails. One watcher
 * throws at once and the other throws on a single action, while both run in the same store.
 */
import { createAction } from '@reduxjs/toolkit';
import { takeEvery } from 'redux-saga/effects';
import { createAppStore } from './createAppStore';

const order = createAction<string>('order');

test('a failed watcher restarts, and a watcher that cannot start does not stop the others', () => {
  const log = jest.spyOn(console, 'warn').mockImplementation();
  const served: string[] = [];

  function* broken() {
    throw new Error('It never starts');
  }
  function* waiter() {
    yield takeEvery(order, ({ payload }) => {
      // An error in a forked handler also ends the watcher that forked it, so "water" is served
      // only if `waiter` has been started again.
      if (payload === 'tea') throw new Error('No tea');
      served.push(payload);
    });
  }

  const store = createAppStore((state = {}) => state, broken, waiter);
  for (const drink of ['coffee', 'tea', 'water']) store.dispatch(order(drink));
  expect(served).toEqual(['coffee', 'water']);
  expect(log).toHaveBeenLastCalledWith(expect.stringContaining('waiter'), expect.any(Error));
});
