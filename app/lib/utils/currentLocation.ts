import { showAlert } from '@tarvilo/base';
import { readPosition } from '../services/position';
import { stringLiterals } from '../texts/stringLiterals';

/**
 * Where the device is, or null. Unless it is to be silent, a guest who still waits is then told what
 * to do.
 */
export async function currentLocationLtln(silent = false, isWaiting = () => true) {
  try {
    return await readPosition(20_000);
  } catch (error) {
    if (!silent && isWaiting()) {
      console.log('ERROR - Geolocation -> ', error);
      // The caller first puts its own screen in order.
      setTimeout(() => showAlert('Alert', stringLiterals.LOCATION_SERVICE_PERMISSION), 500);
    }
    return null;
  }
}
