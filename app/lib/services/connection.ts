import NetInfo from '@react-native-community/netinfo';
import { logError } from '@tarvilo/base';
import { waitForMS } from '../utils/dates';

/**
 * The network layer refuses all requests until the phone has first reported its connection. This
 * function waits for the first report, but for one second at most.
 */
export async function firstConnectionReport() {
  const report = NetInfo.fetch().catch((error) => logError('No report of the connection', error));
  await Promise.race([report, waitForMS(1000)]);
}
