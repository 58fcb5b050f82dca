import { getAnalytics } from '@react-native-firebase/analytics';
import { getApps } from '@react-native-firebase/app';
import { type AnalyticsService } from './types';

/** None in an app that was built without a Firebase configuration: asking for it would throw. */
export function getAnalyticsService(): AnalyticsService | undefined {
  return getApps().length > 0 ? getAnalytics() : undefined;
}
