import { setBadgeCountAsync } from 'expo-notifications';

/** Pushes put a number on the app's icon, and the system leaves it there. */
export const clearIconNumber = () => void setBadgeCountAsync(0);
