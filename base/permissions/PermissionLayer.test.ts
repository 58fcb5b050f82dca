/*
 * Checks how `PermissionLayer` translates the system's answers, failures and missing permissions
 * on both platforms. Each test loads its own copy of the layer for one platform through
 * `permissionsOn`, then sets the library's answers where it needs special ones.
 */
import { check, checkNotifications, request, requestNotifications } from 'react-native-permissions';
import type * as Permissions from './PermissionLayer';

let mockPlatform: 'android' | 'ios';
jest.mock('../platform/platformName', () => ({
  // A getter, so that each newly loaded module sees the platform chosen just before.
  get platformName() {
    return mockPlatform;
  },
}));

/**
 * The table of permissions is picked while its module loads, so changing the platform later has no
 * effect. `isolateModules` forces a fresh load.
 */
function permissionsOn(platform: 'android' | 'ios') {
  mockPlatform = platform;
  let loaded: typeof Permissions | undefined;
  jest.isolateModules(() => {
    loaded = jest.requireActual('./PermissionLayer');
  });
  // The callback has already run at this point, but the compiler cannot know that.
  return loaded!;
}

const failure = new Error('no permission service');

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
});

test.each([
  ['unavailable', 'UNAVAILABLE'],
  ['denied', 'DENIED'],
  ['granted', 'GRANTED'],
  ['limited', 'LIMITED'],
  ['blocked', 'BLOCKED'],
  ['a new word', 'STATUS_NOT_FOUND'],
  [undefined, 'STATUS_NOT_FOUND'],
])('the system answers %s: %s', async (word, name) => {
  const { PermissionLayer, PermissionStatus } = permissionsOn('android');
  for (const ask of [check, request]) jest.mocked(ask).mockResolvedValueOnce(word as 'granted');

  // A numeric enum also maps numbers back to names, so status 2 reads as `GRANTED`.
  expect(PermissionStatus[await PermissionLayer.checkReadContactPermission()]).toBe(name);
  expect(PermissionStatus[await PermissionLayer.requestReadContactPermission()]).toBe(name);
});

test('no call rejects when the system fails', async () => {
  const { PermissionLayer, PermissionStatus } = permissionsOn('ios');
  const status = PermissionStatus.STATUS_NOT_FOUND;
  for (const ask of [check, request, checkNotifications, requestNotifications]) {
    jest.mocked(ask).mockRejectedValueOnce(failure);
  }

  expect(await PermissionLayer.checkCameraPermission()).toBe(status);
  expect(await PermissionLayer.requestCameraPermission()).toBe(status);
  // The result has no `settings` after a failure.
  expect(await PermissionLayer.checkNotificationPermission()).toEqual({ status });
  expect(await PermissionLayer.requestNotificationPermission()).toEqual({ status });
});

// Checks and requests differ here: on iOS a storage check gives `UNAVAILABLE`, while the request
// gives `true`. For photos on Android both give `true`.
test('a request for a permission that the platform does not have returns true', async () => {
  const { PermissionLayer: ios, PermissionStatus } = permissionsOn('ios');
  expect(await ios.checkReadExternalStoragePermission()).toBe(PermissionStatus.UNAVAILABLE);
  expect(await ios.requestReadExternalStoragePermission()).toBe(true);
  expect(await ios.requestWriteExternalStoragePermission()).toBe(true);

  const { PermissionLayer: android } = permissionsOn('android');
  expect(await android.checkPhotoLibraryPermission()).toBe(true);
  expect(await android.requestPhotoLibraryPermission()).toBe(true);
});

test('the answer for notifications contains their settings', async () => {
  const { PermissionLayer, PermissionStatus } = permissionsOn('android');

  const answer = await PermissionLayer.requestNotificationPermission();

  // The status is translated into the enum, while the settings pass through unchanged.
  expect(answer.status).toBe(PermissionStatus.GRANTED);
  expect(answer.settings).toMatchObject({ alert: true, badge: true, sound: true });
});
