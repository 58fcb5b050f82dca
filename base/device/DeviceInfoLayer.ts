/*
 * Reads the facts from the native library once, when the module loads; the IP address is asked for
 * at each call.
 */
import {
  getIpAddress,
  getModel,
  getSystemVersion,
  getUniqueIdSync,
  hasNotch,
} from 'react-native-device-info';
import { platformName } from '../platform/platformName';
import { type DeviceFacts } from './types';

export const DeviceInfoLayer: DeviceFacts = {
  HAS_DEVICE_NOTCH: hasNotch(),
  DEVICE_ID: getUniqueIdSync(),
  DEVICE_TYPE: platformName.toUpperCase(),
  OS_VERSION: getSystemVersion(),
  MODEL: getModel(),
  getIPAddress: getIpAddress,
};
