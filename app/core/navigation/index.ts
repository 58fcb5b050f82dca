export { NavigationService } from './NavigationService';
export { openHotel } from './openHotel';
export { SCREENS, TABS } from './routes';
