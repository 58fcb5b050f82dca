import AsyncStorage from '@react-native-async-storage/async-storage';
import { NetworkLayer } from '@tarvilo/base';
import { bookingChanged } from '#/state/booking/slice';
import { guestRecognised, profileReducer, toggleLoggedIn } from '#/state/profile/slice';
import { getAvailabilitySuccess, pdpReducer } from '#/state/property/slice';
import { openStore } from '#test/store';
import { endStraySession } from './straySession';

const userDetails = { userId: 1, mobile: '9000000001' };

test.each([
  ['is stored nowhere', getAvailabilitySuccess({ userDetails }), 'false', false, 1],
  ['another page has shown', guestRecognised(), 'false', false, 1],
  ['is no session at all', getAvailabilitySuccess({}), 'false', false, 0],
  ['has begun here', getAvailabilitySuccess({ userDetails }), 'false', true, 0],
  ['has begun in another tab', guestRecognised(), 'true', false, 0],
])('a session that %s', async (_, answer, isStored, isLoggedIn, calls) => {
  jest.useFakeTimers();
  const get = jest.spyOn(NetworkLayer, 'get').mockReset().mockResolvedValue({});
  await AsyncStorage.setItem('persist:profile', JSON.stringify({ isLoggedIn: isStored }));
  const { actions, store } = openStore({ pdpReducer, profileReducer }, endStraySession);
  store.dispatch(answer);
  store.dispatch(toggleLoggedIn(isLoggedIn));
  await jest.advanceTimersByTimeAsync(3000);
  // The server may know the guest all the same, and is not to be asked for ever.
  store.dispatch(answer);
  await jest.advanceTimersByTimeAsync(3000);
  expect(get).toHaveBeenCalledTimes(calls);
  expect(actions.filter(bookingChanged.match)).toHaveLength(calls);
});

test('a session that ends a moment after a price came was none of a former guest', async () => {
  jest.useFakeTimers();
  const get = jest.spyOn(NetworkLayer, 'get').mockReset();
  await AsyncStorage.setItem('persist:profile', JSON.stringify({ isLoggedIn: 'false' }));
  const { store } = openStore({ pdpReducer, profileReducer }, endStraySession);
  store.dispatch(toggleLoggedIn(true));
  store.dispatch(getAvailabilitySuccess({ userDetails }));
  store.dispatch(toggleLoggedIn(false));
  await jest.advanceTimersByTimeAsync(3000);
  expect(get).not.toHaveBeenCalled();
});
