import { NavigationService } from './NavigationService';
import { TABS } from './routes';

/** Opens the upcoming trips and loads them again, whatever the tab has shown before. */
export const openTrips = () => NavigationService.navigate(TABS.TRIPS, { openedAt: Date.now() });
