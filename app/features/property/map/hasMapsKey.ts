import { platformName } from '@tarvilo/base';
import Constants from 'expo-constants';

/** Whether the app was built with a key for the vendor's map. */
export const hasMapsKey: boolean = !!Constants.expoConfig?.extra?.hasMapsKey?.[platformName];
