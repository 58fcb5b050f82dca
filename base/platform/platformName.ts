import { Platform } from 'react-native';

/** The platform for request paths, headers and conditions. Browsers count as Android. */
export const platformName: 'android' | 'ios' = Platform.OS === 'ios' ? 'ios' : 'android';
