import { NavigationService } from './NavigationService';
import { TABS } from './routes';

/**
 * Opens the tab with the upcoming trips and loads them again, even if the tab showed other trips
 * before.
 */
export const openTrips = () => NavigationService.navigate(TABS.TRIPS, { openedAt: Date.now() });
