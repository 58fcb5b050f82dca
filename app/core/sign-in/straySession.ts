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
 * In milliseconds. A guest is signed in on the server a moment earlier than in the app and in other
 * tabs.
 */
const SIGNING_IN = 2000;

/**
 * A browser may delete the app's storage but keep the session cookie. Then nobody seems signed in,
 * but the server still knows the former guest, and somebody else could book in their name. If an
 * answer names that guest, end the session.
 */
export function* endStraySession() {
  while (true) {
    yield* take(namesGuest);
    // If somebody is signed in, the answer is about them, even if their session ends in a moment.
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
