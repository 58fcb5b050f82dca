/*
 * Records a failed picture in the crash logger, and an error while recording only reaches the
 * console.
 */
import { getCrashLogger } from '../utils/crashLogger';

export function reportFailure(picture = 'a picture of the app') {
  try {
    getCrashLogger()?.recordError(new Error(`Error loading image - ${picture}`));
  } catch (error) {
    console.log('Error recording crash', error);
  }
}
