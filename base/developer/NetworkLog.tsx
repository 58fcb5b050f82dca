/*
 * Shows the app's network requests with the viewer from `react-native-network-logger`.
 */
import NetworkLogger from 'react-native-network-logger';

export function NetworkLog() {
  return <NetworkLogger theme="dark" />;
}
