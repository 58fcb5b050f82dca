/*
 * Checks when a return to the app makes useFreshPrices request the prices again. Each case stores
 * a first page, draws the hook, moves the clock and then plays the app's change event.
 */
import { act } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { profileReducer, toggleLoggedIn } from '#/state/profile/slice';
import { openStore } from '#test/store';
import { fetchSRPData, fetchSRPDataSuccess, srpReducer } from './slice';
import { useFreshPrices } from './useFreshPrices';

const HOUR = 60 * 60_000;

function Results() {
  useFreshPrices(true);
  return null;
}

// With a limit of 90 minutes, 60 minutes are still valid and 120 are not. Without a limit the day
// counts: 9 hours after 10:00 is 19:00, and 14 hours after is midnight.
test.each([
  ['while the prices are valid', 90, 1, false, false],
  ['after that', 90, 2, false, true],
  ['on the same day, if the server sets no limit', undefined, 9, false, false],
  ['on the next day', undefined, 14, false, true],
  ['as a member, who pays less', 90, 1, true, true],
])('checks the prices when a guest comes back %s', (_, duration, hours, isMember, areNew) => {
  jest.useFakeTimers({ now: new Date('2026-08-14T10:00+05:30') });
  const listen = jest.spyOn(AppState, 'addEventListener');
  const { store, actions, draw } = openStore({ profileReducer, srpReducer });
  const srpData = { properties: [], totalProperties: 9, filters: {}, timerDetails: { duration } };
  store.dispatch(fetchSRPDataSuccess({ srpData, page: 1 }));
  draw(<Results />);
  // Signing in sets arrivedAt to 0, so the prices are out of date although only one hour passes.
  if (isMember) store.dispatch(toggleLoggedIn(true));
  jest.setSystemTime(Date.now() + hours * HOUR);
  // The spy has recorded the listener that the hook registered, so the test can call it directly.
  act(() => listen.mock.calls.forEach(([, tell]) => tell('active')));
  expect(actions.some(fetchSRPData.match)).toBe(areNew);
});
