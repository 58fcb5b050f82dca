import { type NetInfoState } from '@react-native-community/netinfo';

/** Android says "unknown" until it has looked for a connection, and for networks that it has no name for. */
export const hasConnection = ({ isConnected, type }: NetInfoState) =>
  isConnected === true || type === 'unknown';
