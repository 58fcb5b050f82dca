/*
 * Checks and requests permissions, and turns the library's words into `PermissionStatus`. Calls
 * for a named permission go through `check` or `request` to `ask`, which finds the platform's
 * identifier, asks the system and handles its failure. Storage and photo calls first look for an
 * entry in the table, and answer `true` without asking if there is none. Notifications have their
 * own path, because their answer also contains settings.
 */
import {
  check as checkPermission,
  checkNotifications,
  type NotificationOption,
  type NotificationsResponse,
  type Permission,
  request as requestPermission,
  requestNotifications,
} from 'react-native-permissions';
import { LogLevel } from '../logger/logger';
import { AvailablePermissions, type PermissionName } from './AvailablePermissions';

/**
 * `UNAVAILABLE` is 0, but `DENIED` is 1 and `BLOCKED` is 4. Callers must compare with a member,
 * because a plain truth test would accept a refusal.
 */
export enum PermissionStatus {
  UNAVAILABLE,
  DENIED,
  GRANTED,
  LIMITED,
  BLOCKED,
  /** The system could not be asked, or its answer is unknown. */
  STATUS_NOT_FOUND,
}

interface NotificationPermissionResult {
  status: PermissionStatus;
  /** Missing when the system could not be asked. */
  settings?: NotificationsResponse['settings'];
}

const PHOTOS_NEED_STORAGE = 'For Android, you need to call requestReadExternalStoragePermission';

/** Runtime permissions. No call rejects: after an error the status is `STATUS_NOT_FOUND`. */
export const PermissionLayer = {
  checkCameraPermission: () => check('CAMERA'),
  requestCameraPermission: () => request('CAMERA'),
  checkCoarseLocationPermission: () => check('COARSE_LOCATION'),
  requestCoarseLocationPermission: () => request('COARSE_LOCATION'),
  checkFineLocationPermission: () => check('FINE_LOCATION'),
  requestFineLocationPermission: () => request('FINE_LOCATION'),
  checkReadContactPermission: () => check('READ_CONTACTS'),
  requestReadContactPermission: () => request('READ_CONTACTS'),
  // On iOS the storage checks give `UNAVAILABLE`, although the matching requests give `true`.
  checkWriteExternalStoragePermission: () => check('WRITE_EXTERNAL_STORAGE'),
  requestWriteExternalStoragePermission: () => requestStorage('WRITE_EXTERNAL_STORAGE'),
  checkReadExternalStoragePermission: () => check('READ_EXTERNAL_STORAGE'),
  requestReadExternalStoragePermission: () => requestStorage('READ_EXTERNAL_STORAGE'),

  /** Android has no permission for photos alone, because they are in the shared storage. */
  async checkPhotoLibraryPermission(): Promise<PermissionStatus | true> {
    // The table decides, not the platform's name: Android has no entry for `PHOTO_LIBRARY`.
    if (AvailablePermissions.PHOTO_LIBRARY) return check('PHOTO_LIBRARY');
    console.error(PHOTOS_NEED_STORAGE, LogLevel.INFO);
    return true;
  },
  async requestPhotoLibraryPermission(): Promise<PermissionStatus | true> {
    if (AvailablePermissions.PHOTO_LIBRARY) return request('PHOTO_LIBRARY');
    console.log(PHOTOS_NEED_STORAGE);
    return true;
  },

  checkNotificationPermission: () => askForNotifications('check', checkNotifications),
  requestNotificationPermission: (options: NotificationOption[] = ['alert', 'badge', 'sound']) =>
    askForNotifications('request', () => requestNotifications(options)),
};

function check(name: PermissionName) {
  return ask(name, checkPermission, (permission, error) =>
    console.error(`Error checking ${permission} permission: `, error),
  );
}

function request(name: PermissionName) {
  return ask(name, requestPermission, (permission, error) =>
    console.log(error, `Error requesting ${permission} permission: `, error),
  );
}

/** On iOS an app's own files need no permission. */
async function requestStorage(
  name: 'READ_EXTERNAL_STORAGE' | 'WRITE_EXTERNAL_STORAGE',
): Promise<PermissionStatus | true> {
  if (AvailablePermissions[name]) return request(name);
  console.log('iOS does not require storage permission');
  return true;
}

/**
 * Shared by `check` and `request`, which differ in the library function and in how they report an
 * error.
 */
async function ask(
  name: PermissionName,
  askSystem: (permission: Permission) => Promise<string>,
  report: (permission: Permission, error: unknown) => void,
): Promise<PermissionStatus> {
  const permission = AvailablePermissions[name];
  // Without an identifier there is nothing to ask, so the system is not called.
  if (!permission) return PermissionStatus.UNAVAILABLE;
  try {
    // The `await` must stay inside `try`. If the promise were returned directly, its rejection
    // would reach the caller.
    return toStatus(await askSystem(permission));
  } catch (error) {
    report(permission, error);
    return PermissionStatus.STATUS_NOT_FOUND;
  }
}

async function askForNotifications(
  action: 'check' | 'request',
  askSystem: () => Promise<NotificationsResponse>,
): Promise<NotificationPermissionResult> {
  try {
    const answer = await askSystem();
    // `status` must come after the spread, so that the enum value replaces the library's word:
    // `granted` becomes 2, and `settings` stays.
    return { ...answer, status: toStatus(answer.status) };
  } catch (error) {
    console.error(`Something went wrong with notification permission ${action} - `, error);
    return { status: PermissionStatus.STATUS_NOT_FOUND };
  }
}

/**
 * The words that the library answers with. An answer outside this table counts as unknown.
 */
const statuses = new Map<string, PermissionStatus>([
  ['unavailable', PermissionStatus.UNAVAILABLE],
  ['denied', PermissionStatus.DENIED],
  ['granted', PermissionStatus.GRANTED],
  ['limited', PermissionStatus.LIMITED],
  ['blocked', PermissionStatus.BLOCKED],
]);

function toStatus(result: string) {
  // `||` would be wrong here: `UNAVAILABLE` is 0, so it would turn into `STATUS_NOT_FOUND`.
  return statuses.get(result) ?? PermissionStatus.STATUS_NOT_FOUND;
}
