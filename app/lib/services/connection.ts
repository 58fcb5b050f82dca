import NetInfo from '@react-native-community/netinfo';
import { logError } from '@tarvilo/base';
import { waitForMS } from '../utils/dates';

/**
 * The network layer refuses every call until the phone has reported its connection once. Waits for
 * that report, though not for long.
 */
export async function firstConnectionReport() {
  const report = NetInfo.fetch().catch((error) => logError('No report of the connection', error));
  await Promise.race([report, waitForMS(1000)]);
}
