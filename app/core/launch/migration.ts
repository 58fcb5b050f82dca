import AsyncStorage from '@react-native-async-storage/async-storage';
import { logError, StorageLayer } from '@tarvilo/base';
import { call, put } from 'typed-redux-saga';
import { updateHasSeenWalkthrough } from '#/state/app/slice';
import { toggleLoggedIn } from '#/state/profile/slice';
import { updateRecentSearches } from '#/state/search/slice';
import { AppFirstOpen } from '../analytics/appEvents';
import { upgradeSearchRecords } from './legacySearches';

/** Storage keys of the previous generation of the app. */
const SEEN_WALKTHROUGH = 'TARV_SEEN_WALKTHROUGH';
const USER = 'persist:user';
const SEARCH = 'persist:search';

/**
 * Copies the stored data of the previous generation of the app. If one record is damaged, the other
 * records are still copied.
 */
export function* migrateApp() {
  yield* call(unlessDamaged, function* () {
    const hasSeenWalkthrough = yield* call(readRecord, SEEN_WALKTHROUGH);
    if (!hasSeenWalkthrough) {
      AppFirstOpen();
      return;
    }
    yield* put(updateHasSeenWalkthrough());
    StorageLayer.remove(SEEN_WALKTHROUGH);
    yield* call(unlessDamaged, takeOverSession);
    yield* call(unlessDamaged, takeOverSearches);
  });
}

function* unlessDamaged(step: () => Generator) {
  try {
    yield* call(step);
  } catch (error) {
    logError('Data of the previous app could not be taken over', error);
  }
}

/** Only marks the guest as signed in, because the session itself is in the cookies. */
function* takeOverSession() {
  const user = yield* call(readRecord, USER);
  if (isLoginTokenValid(user?.login_token)) yield* put(toggleLoggedIn(true));
  StorageLayer.remove(USER);
}

function* takeOverSearches() {
  const search = yield* call(readRecord, SEARCH);
  if (!search?.recentSearches) return;
  yield* put(updateRecentSearches(upgradeSearchRecords(search.recentSearches)));
  StorageLayer.remove(SEARCH);
}

async function readRecord(key: string) {
  const text = await AsyncStorage.getItem(key);
  return text === null ? null : JSON.parse(text);
}

/** The token was stored as JSON text. So an empty token may also be the text `""` or `null`. */
function isLoginTokenValid(token?: string | null) {
  return Boolean(token) && token !== '""' && token !== 'null';
}
