/*
 * Uses Firebase messaging if a Firebase app exists at load, and otherwise an object whose methods
 * do nothing.
 */
import { getApps } from '@react-native-firebase/app';
import { getMessaging } from '@react-native-firebase/messaging';
import { silentMessaging } from './silentMessaging';
import { type CloudMessaging } from './types';

export const cloudMessaging: CloudMessaging =
  getApps().length > 0 ? getMessaging() : silentMessaging;
