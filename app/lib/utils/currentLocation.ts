import { showAlert } from '@tarvilo/base';
import { readPosition } from '../services/position';
import { stringLiterals } from '../texts/stringLiterals';

/**
 * Returns the position of the device. If there is no position, returns null and shows an alert. The
 * alert does not appear if `silent` is true or `isWaiting` returns false.
 */
export async function currentLocationLtln(silent = false, isWaiting = () => true) {
  try {
    return await readPosition(20_000);
  } catch (error) {
    if (!silent && isWaiting()) {
      console.log('ERROR - Geolocation -> ', error);
      // Wait until the caller has updated its own screen.
      setTimeout(() => showAlert('Alert', stringLiterals.LOCATION_SERVICE_PERMISSION), 500);
    }
    return null;
  }
}
