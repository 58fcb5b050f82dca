export { AppNavigator } from './AppNavigator';
export { NavigationService } from './NavigationService';
export { SCREENS, TABS } from './routes';
