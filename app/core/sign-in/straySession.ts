import AsyncStorage from '@react-native-async-storage/async-storage';
import { logError, NetworkLayer } from '@tarvilo/base';
import { getStoredState } from 'redux-persist';
import { call, delay, put, select, take } from 'typed-redux-saga';
import { nameAttempt } from '#/lib/api/attempt';
import { Urls } from '#/lib/api/urls';
import { selectIsLoggedIn } from '#/state/profile/selectors';
import { callApiForPdp, getAvailabilitySuccess } from '#/state/property/slice';

/** The server knows a guest a moment before the app does, and before other tabs do. */
const SIGNING_IN = 2000;

/**
 * Browsers drop what an app has stored before they drop the cookie of its session. Nobody is signed in
 * here then, and yet prices come with a guest, in whose name nobody else is to book.
 */
export function* endStraySession() {
  while (true) {
    const { payload } = yield* take(getAvailabilitySuccess);
    // A guest whose session ends a moment later was none of a former one.
    if (!payload.userDetails?.mobile || (yield* select(selectIsLoggedIn))) continue;
    yield* delay(SIGNING_IN);
    try {
      if ((yield* select(selectIsLoggedIn)) || (yield* call(isStoredAsSignedIn))) continue;
      yield* call(NetworkLayer.get, { service: Urls.userLogout, options: nameAttempt() });
      // The price was that guest's.
      yield* put(callApiForPdp());
      return;
    } catch (error) {
      logError('The session of a former guest goes on', error);
    }
  }
}

async function isStoredAsSignedIn() {
  const profile: { isLoggedIn?: boolean } | undefined = await getStoredState({
    key: 'profile',
    storage: AsyncStorage,
  });
  return !!profile?.isLoggedIn;
}
