/*
 * Runs the saga in a store with fake timers and counts the logout requests. Each row combines an
 * answer that may name a guest with the sign-in state in this tab and in storage. Both sources
 * must say that nobody is signed in before a request is expected.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { NetworkLayer } from '@tarvilo/base';
import { bookingChanged } from '#/state/booking/slice';
import { guestRecognised, profileReducer, toggleLoggedIn } from '#/state/profile/slice';
import { getAvailabilitySuccess, pdpReducer } from '#/state/property/slice';
import { openStore } from '#test/store';
import { endStraySession } from './straySession';

const userDetails = { userId: 1, mobile: '9000000001' };

test.each([
  [
    'ends a session that the app does not know',
    getAvailabilitySuccess({ userDetails }),
    'false',
    false,
    1,
  ],
  ['ends an unknown session that another page has found', guestRecognised(), 'false', false, 1],
  ['does nothing without a session', getAvailabilitySuccess({}), 'false', false, 0],
  [
    'keeps a session that has begun here',
    getAvailabilitySuccess({ userDetails }),
    'false',
    true,
    0,
  ],
  ['keeps a session that has begun in another tab', guestRecognised(), 'true', false, 0],
])('%s', async (_, answer, isStored, isLoggedIn, calls) => {
  jest.useFakeTimers();
  const get = jest.spyOn(NetworkLayer, 'get').mockReset().mockResolvedValue({});
  // redux-persist stores each field as its own JSON text inside the outer one, hence 'false' as a
  // string.
  await AsyncStorage.setItem('persist:profile', JSON.stringify({ isLoggedIn: isStored }));
  const { actions, store } = openStore({ pdpReducer, profileReducer }, endStraySession);
  store.dispatch(answer);
  // Dispatched after the answer, when the saga is already waiting. A sign-in here thus tests the
  // check after the delay, not the first one.
  store.dispatch(toggleLoggedIn(isLoggedIn));
  // Longer than the saga's delay of 2000. The async variant also lets the promises of storage and
  // request settle.
  await jest.advanceTimersByTimeAsync(3000);
  // The session is ended only once, even if the server still names the guest.
  store.dispatch(answer);
  await jest.advanceTimersByTimeAsync(3000);
  expect(get).toHaveBeenCalledTimes(calls);
  expect(actions.filter(bookingChanged.match)).toHaveLength(calls);
});

test('does nothing if the guest is signed out just after a price has loaded', async () => {
  jest.useFakeTimers();
  const get = jest.spyOn(NetworkLayer, 'get').mockReset();
  await AsyncStorage.setItem('persist:profile', JSON.stringify({ isLoggedIn: 'false' }));
  const { store } = openStore({ pdpReducer, profileReducer }, endStraySession);
  // The guest is signed in when the price arrives but not when the delay would end. With only the
  // later check, the saga would send a logout, since storage says 'false' too.
  store.dispatch(toggleLoggedIn(true));
  store.dispatch(getAvailabilitySuccess({ userDetails }));
  store.dispatch(toggleLoggedIn(false));
  await jest.advanceTimersByTimeAsync(3000);
  expect(get).not.toHaveBeenCalled();
});
