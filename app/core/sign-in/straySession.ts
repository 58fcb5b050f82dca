import AsyncStorage from '@react-native-async-storage/async-storage';
import { type Action } from '@reduxjs/toolkit';
import { logError, NetworkLayer } from '@tarvilo/base';
import { getStoredState } from 'redux-persist';
import { call, delay, put, select, take } from 'typed-redux-saga';
import { idempotencyOptions } from '#/lib/api/idempotencyOptions';
import { Urls } from '#/lib/api/urls';
import { bookingChanged } from '#/state/booking/slice';
import { selectIsLoggedIn } from '#/state/profile/selectors';
import { guestRecognised } from '#/state/profile/slice';
import { callApiForPdp, getAvailabilitySuccess } from '#/state/property/slice';

/** The server knows a guest a moment before the app does, and before other tabs do. */
const SIGNING_IN = 2000;

/**
 * A browser may delete the app's storage but keep the session cookie. Then nobody seems signed in, but
 * the server still answers as it answers the former guest: whoever uses the browser now could book in
 * their name, and read the names of their friends.
 */
export function* endStraySession() {
  while (true) {
    yield* take(namesGuest);
    // A guest whose session ends a moment later was none of a former one.
    if (yield* select(selectIsLoggedIn)) continue;
    yield* delay(SIGNING_IN);
    try {
      if ((yield* select(selectIsLoggedIn)) || (yield* call(isStoredAsSignedIn))) continue;
      yield* call(NetworkLayer.get, { service: Urls.userLogout, options: idempotencyOptions() });
      // The price, and what the other pages show, were that guest's.
      yield* put(callApiForPdp());
      yield* put(bookingChanged());
      return;
    } catch (error) {
      logError('The session of a former guest goes on', error);
    }
  }
}

const namesGuest = (action: Action) =>
  getAvailabilitySuccess.match(action)
    ? !!action.payload.userDetails?.mobile
    : guestRecognised.match(action);

async function isStoredAsSignedIn() {
  const profile: { isLoggedIn?: boolean } | undefined = await getStoredState({
    key: 'profile',
    storage: AsyncStorage,
  });
  return !!profile?.isLoggedIn;
}
