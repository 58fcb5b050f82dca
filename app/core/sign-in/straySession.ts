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

/**
 * How long to wait before the session is ended, in milliseconds. When a guest signs in, the server
 * knows it a moment earlier than the app and its other tabs.
 */
const SIGNING_IN = 2000;

/**
 * A browser may delete the app's storage but keep the session cookie. Then nobody seems to be
 * signed in, but the server still knows the former guest. Somebody else could then book in that
 * guest's name. So this saga ends the session if an answer names the former guest.
 */
export function* endStraySession() {
  while (true) {
    yield* take(namesGuest);
    // If somebody is signed in, the answer is about them, so ignore it. Check this before the
    // delay, because their session may end during the delay.
    if (yield* select(selectIsLoggedIn)) continue;
    yield* delay(SIGNING_IN);
    try {
      if ((yield* select(selectIsLoggedIn)) || (yield* call(isStoredAsSignedIn))) continue;
      yield* call(NetworkLayer.get, { service: Urls.userLogout, options: idempotencyOptions() });
      // Load the price and other pages again, because their content was for that guest.
      yield* put(callApiForPdp());
      yield* put(bookingChanged());
      return;
    } catch (error) {
      logError('The session of a former guest could not be ended', error);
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
