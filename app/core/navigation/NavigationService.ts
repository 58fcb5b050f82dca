import { CommonActions, type NavigationAction, StackActions } from '@react-navigation/native';
import { appConstants } from '#/lib/texts/appConstants';
import { pathFromQueryString } from '#/lib/utils/query';
import { TrackScreen } from '../analytics/appEvents';
import { createPressGuard } from './createPressGuard';
import { isDeepLink } from './linkPatterns';
import { navigationInfo, navigationRef } from './navigationRef';
import { openAppLink } from './openAppLink';
import { type RouteName, type RouteParams, SCREENS, type TabName, TABS } from './routes';
import { toAppLink } from './toAppLink';

type Given<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [params?: RouteParams[Name]]
  : [params: RouteParams[Name]];

const tabNames: string[] = Object.values(TABS);
const homeLinks = [appConstants.deepLinkPrefix, appConstants.httpsDeepLinkPrefix];
const isSecondPress = createPressGuard();

/**
 * Navigates from anywhere in the app. Until the navigator is ready, `reset` waits and all other
 * calls are ignored.
 */
export const NavigationService = {
  /**
   * Opens a screen. If the screen is already open, goes back to it and gives it the new parameters.
   */
  navigate<Name extends RouteName>(name: Name, ...[params]: Given<Name>) {
    dispatch(isTab(name) ? openTab(name, params) : open(name, params));
  },

  navigateToTab<Name extends TabName>(name: Name, ...[params]: Given<Name>) {
    steer(openTab(name, params));
  },

  /** Opens a new screen on top, even if a screen with this name is already open. */
  push<Name extends RouteName>(name: Name, ...[params]: Given<Name>) {
    dispatch(StackActions.push(name, params));
  },

  replace<Name extends RouteName>(name: Name, ...[params]: Given<Name>) {
    dispatch(StackActions.replace(name, params));
  },

  goBack() {
    dispatch(CommonActions.goBack());
  },

  setParams(params: object) {
    dispatch(CommonActions.setParams(params));
  },

  popRoute(count: number) {
    steer(StackActions.pop(count));
  },

  dispatch,

  /** Closes all screens and opens the given screen. Waits until the navigator is ready. */
  reset<Name extends RouteName>(name: Name, params?: RouteParams[Name], index = 0) {
    if (!navigationRef.isReady()) {
      const stop = navigationRef.addListener('ready', () => {
        stop();
        NavigationService.reset(name, params, index);
      });
      return;
    }
    if (isUpgradeDemanded()) return;
    TrackScreen({ args: { screen: name } });
    navigationRef.resetRoot({ index, routes: [{ name, params }] });
  },

  /**
   * Opens a link from inside the app. If the app has a screen for the link, that screen opens,
   * otherwise the web page. Always returns false, which tells a web view not to load the link
   * itself.
   */
  navigateUsingDeeplink(address: string) {
    if (!address || isSecondPress(address)) return false;
    const link = toAppLink(address);
    if (homeLinks.includes(pathFromQueryString(address))) {
      NavigationService.navigateToTab(TABS.SEARCH);
    } else if (isDeepLink(link)) {
      openAppLink(link);
    } else {
      NavigationService.navigate(SCREENS.WEB_VIEW, { url: address, title: appConstants.tarvilo });
    }
    return false;
  },
};

function dispatch(action: NavigationAction) {
  if (navigationInfo.isNavReady) steer(action);
}

function steer(action: NavigationAction) {
  if (!isUpgradeDemanded()) navigationRef.current?.dispatch(action);
}

/**
 * True while the guest must update the app. An ended session, a link or a late answer must not open
 * another screen then.
 */
export function isUpgradeDemanded() {
  return navigationRef.current?.getCurrentRoute()?.name === SCREENS.FORCE_UPGRADE;
}

function isTab(name: RouteName): name is TabName {
  return tabNames.includes(name);
}

function open(name: RouteName, params?: object) {
  return CommonActions.navigate(name, params, { pop: true });
}

function openTab(screen: TabName, params?: object) {
  return open(SCREENS.HOME, { screen, params });
}
