import { type NavigationState, type StackActionType, StackActions } from '@react-navigation/native';
import { navigationRef } from './navigationRef';
import { type RouteName, type RouteParams, type ScreenName, SCREENS, TABS } from './routes';

interface Navigator {
  getState: () => NavigationState | undefined;
  dispatch: (action: StackActionType) => void;
}

/**
 * Navigation actions for one open page, found by its route key. They do nothing once that page is
 * closed.
 */
export function movesOf(source: string | undefined, { getState, dispatch }: Navigator) {
  function move(action: StackActionType) {
    const state = getState();
    const isOpen = state?.routes.some(({ key }) => key === source);
    if (isOpen) dispatch({ ...action, source, target: state?.key });
  }
  return {
    close: () => move(StackActions.pop()),
    /**
     * Opens a screen in place of this page. If a screen with that name is already open below, goes
     * back to it instead, because two such screens would share one state.
     */
    replace<Name extends RouteName>(name: Name, params?: RouteParams[Name]) {
      const isOnTop = getState()?.routes.at(-1)?.key === source;
      const change = isOnTop ? StackActions.popTo : StackActions.replace;
      move(change(name, params));
    },
  };
}

/** The actions for the screen of this name, for use in sagas. Screens use `useOwnRoute`. */
export function ownRoute(name: ScreenName) {
  const { getRootState: getState, dispatch } = navigationRef;
  const route = getState()?.routes.findLast((open) => open.name === name);
  return movesOf(route?.key, { getState, dispatch });
}

const screens: string[] = Object.values(SCREENS);
const routes: string[] = [...screens, ...Object.values(TABS)];

/**
 * True if no screen of this name is open any more. Always false for tabs, because tabs never close.
 */
export function isClosed(route: string) {
  const open = navigationRef.current?.getRootState()?.routes;
  return !!open && screens.includes(route) && !open.some(({ name }) => name === route);
}

/**
 * True if this page is on top. Also true for names that belong to no route, such as the name of a
 * list inside a page.
 */
export function isOnShow(route: string) {
  const shown = navigationRef.current?.getCurrentRoute()?.name;
  return !shown || shown === route || !routes.includes(route);
}
