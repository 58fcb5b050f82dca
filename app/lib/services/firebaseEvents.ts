import { getAnalytics } from '@react-native-firebase/analytics';
import { getApps } from '@react-native-firebase/app';
import { logError } from '@tarvilo/base';

/**
 * Does nothing in an app built without a Firebase configuration, where `getAnalytics` would throw.
 */
export async function logFirebaseEvent(name: string, attributes: Record<string, unknown>) {
  if (getApps().length === 0) return;
  try {
    await getAnalytics().logEvent(name, attributes);
  } catch (error) {
    logError(`Firebase refused the event ${name}`, error);
  }
}
