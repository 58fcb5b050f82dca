import { type NetInfoState } from '@react-native-community/netinfo';

/** Some browsers report "unknown" when they are offline. */
export const hasConnection = ({ isConnected }: NetInfoState) => isConnected === true;
