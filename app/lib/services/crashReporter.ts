import { getApps } from '@react-native-firebase/app';
import { getCrashlytics, recordError } from '@react-native-firebase/crashlytics';

/** Does nothing in an app built without a Firebase configuration. */
export const crashReporter = {
  recordError(error: Error) {
    if (getApps().length > 0) recordError(getCrashlytics(), error);
  },
};
