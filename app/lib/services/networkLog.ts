export { startNetworkLogging } from 'react-native-network-logger';
