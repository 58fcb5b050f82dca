/*
 * Translates the app's permission names into the identifiers of `react-native-permissions`. The
 * platform's table is chosen once at load, and a name that it lacks gives `undefined`, which
 * callers must handle.
 */
import { type Permission, PERMISSIONS } from 'react-native-permissions';
import { platformName } from '../platform/platformName';

const { ANDROID, IOS } = PERMISSIONS;

export type PermissionName =
  | 'FINE_LOCATION'
  | 'COARSE_LOCATION'
  | 'READ_CONTACTS'
  | 'CAMERA'
  | 'WRITE_EXTERNAL_STORAGE'
  | 'READ_EXTERNAL_STORAGE'
  | 'PHOTO_LIBRARY';

/**
 * `Partial` allows the gaps: iOS has no storage entries and Android has no `PHOTO_LIBRARY`. On iOS
 * both location names lead to the same permission.
 */
const identifiers: Record<typeof platformName, Partial<Record<PermissionName, Permission>>> = {
  android: {
    FINE_LOCATION: ANDROID.ACCESS_FINE_LOCATION,
    COARSE_LOCATION: ANDROID.ACCESS_COARSE_LOCATION,
    READ_CONTACTS: ANDROID.READ_CONTACTS,
    CAMERA: ANDROID.CAMERA,
    WRITE_EXTERNAL_STORAGE: ANDROID.WRITE_EXTERNAL_STORAGE,
    READ_EXTERNAL_STORAGE: ANDROID.READ_EXTERNAL_STORAGE,
  },
  ios: {
    FINE_LOCATION: IOS.LOCATION_WHEN_IN_USE,
    COARSE_LOCATION: IOS.LOCATION_WHEN_IN_USE,
    READ_CONTACTS: IOS.CONTACTS,
    CAMERA: IOS.CAMERA,
    PHOTO_LIBRARY: IOS.PHOTO_LIBRARY,
  },
};

/**
 * The platform's name for each permission. The table leaves out permissions that the platform does
 * not have.
 */
export const AvailablePermissions = identifiers[platformName];
