/*
 * Gives browsers the same fields as native devices, with empty or false values except for the
 * platform name.
 */
import { platformName } from '../platform/platformName';
import { type DeviceFacts } from './types';

/** Browsers provide none of these facts. */
export const DeviceInfoLayer: DeviceFacts = {
  HAS_DEVICE_NOTCH: false,
  DEVICE_ID: '',
  DEVICE_TYPE: platformName.toUpperCase(),
  OS_VERSION: '',
  MODEL: '',
  getIPAddress: async () => '',
};
