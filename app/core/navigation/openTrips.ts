import { NavigationService } from './NavigationService';
import { TABS } from './routes';

/** Leads to the trips to come, as the server knows them now, whatever the tab has shown before. */
export const openTrips = () => NavigationService.navigate(TABS.TRIPS, { openedAt: Date.now() });
