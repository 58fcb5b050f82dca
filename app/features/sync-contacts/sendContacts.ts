/*
 * Sends the guest's contacts to the server and tells the guest how it went. The saga waits for
 * syncAllContacts, checks the permission, reads and converts the address book, and posts the
 * result. Each outcome has its own message: invites sent, no contacts, no permission or a failure.
 * The slice holds only the loading flag, which the saga sets around the whole run.
 */
import { createAction, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import {
  DeviceInfoLayer,
  NetworkLayer,
  Permission,
  PermissionLayer,
  PermissionStatus,
  Toast,
} from '@tarvilo/base';
import { call, put, takeLeading } from 'typed-redux-saga';
import { ERROR_CONSTANTS, Utils } from '#/core/constants';
import { tellFailure } from '#/core/errors/tellFailure';
import { Urls } from '#/lib/api/urls';
import { readAddressBook } from './addressBook';
import { toSyncedContacts } from './syncedContacts';

export const syncContactSlice = createSlice({
  name: 'syncContacts',
  initialState: { isLoading: false },
  reducers: {
    toggleSyncContactLoader(state, { payload }: PayloadAction<boolean>) {
      state.isLoading = payload;
    },
  },
});

const { toggleSyncContactLoader } = syncContactSlice.actions;

export const syncAllContacts = createAction('syncContacts/syncAllContacts');

export function* syncContactSaga() {
  // While one sync runs, further presses are ignored, so the same contacts are not posted twice at
  // once.
  yield* takeLeading(syncAllContacts, function* sync() {
    yield* put(toggleSyncContactLoader(true));
    try {
      if (yield* call(mayReadContacts)) {
        // If the page is left during this call, the saga is cancelled here and no toast follows. A
        // request that is already under way may still reach the server.
        const reply = yield* call(sendContacts);
        if (reply) Toast.show(`${reply.message} - Referral invite sent`);
        else Toast.show('No contacts found', true);
      } else {
        Utils.showPermissionAlert(Permission.READ_CONTACTS);
      }
    } catch (error) {
      tellFailure(error, ERROR_CONSTANTS.SOMETHING_WENT_WRONG);
    } finally {
      // This also runs after a failure or a refused permission. Without it the spinner would never
      // give the button back.
      yield* put(toggleSyncContactLoader(false));
    }
  });
}

/** Asks for permission only if the guest has not answered before. */
async function mayReadContacts() {
  let status = await PermissionLayer.checkReadContactPermission();
  // Any other status is final here, so a guest who has blocked access gets the alert instead of a
  // second question.
  if (status === PermissionStatus.DENIED) {
    status = await PermissionLayer.requestReadContactPermission();
  }
  // On iOS the guest may share only some contacts.
  return status === PermissionStatus.GRANTED || status === PermissionStatus.LIMITED;
}

/** Returns undefined if there are no contacts to send. */
async function sendContacts() {
  const contacts = toSyncedContacts(await readAddressBook());
  // An empty list sends no request, and the undefined result makes the saga show "No contacts
  // found".
  if (contacts.length === 0) return undefined;
  return NetworkLayer.post<{ message: string }>({
    service: Urls.syncContacts,
    data: { contacts, deviceId: DeviceInfoLayer.DEVICE_ID },
    // Failed requests are logged with their body, but this one contains other people's numbers.
    options: { logErrorToRemote: false },
  });
}
