import { getAnalytics } from '@react-native-firebase/analytics';
import { getApps } from '@react-native-firebase/app';
import { type AnalyticsService } from './types';

/** Undefined in an app built without a Firebase configuration: `getAnalytics` would throw. */
export function getAnalyticsService(): AnalyticsService | undefined {
  return getApps().length > 0 ? getAnalytics() : undefined;
}
