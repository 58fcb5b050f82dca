/*
 * Narrows the Firebase type to the five methods that AnalyticsLayer calls.
 */
import { type Analytics } from '@react-native-firebase/analytics';

export type AnalyticsService = Pick<
  Analytics,
  'logEvent' | 'setDefaultEventParameters' | 'setUserId' | 'setUserProperties' | 'setUserProperty'
>;
