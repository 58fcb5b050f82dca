import { type NetInfoState } from '@react-native-community/netinfo';

/**
 * Counts "unknown" as connected. Android reports "unknown" until it has checked the connection, and
 * for unusual networks.
 */
export const hasConnection = ({ isConnected, type }: NetInfoState) =>
  isConnected === true || type === 'unknown';
