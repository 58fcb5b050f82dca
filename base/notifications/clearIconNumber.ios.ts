import { setBadgeCountAsync } from 'expo-notifications';

/** Pushes set a number on the app's icon, and iOS does not remove it. */
export const clearIconNumber = () => void setBadgeCountAsync(0);
