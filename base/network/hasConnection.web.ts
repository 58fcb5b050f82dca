import { type NetInfoState } from '@react-native-community/netinfo';

/**
 * Counts "unknown" as not connected, because some browsers report "unknown" when they are offline.
 */
export const hasConnection = ({ isConnected }: NetInfoState) => isConnected === true;
