import { Platform } from 'react-native';

/** The system that paths, headers and branches know. The browser presents itself as Android. */
export const platformName: 'android' | 'ios' = Platform.OS === 'ios' ? 'ios' : 'android';
