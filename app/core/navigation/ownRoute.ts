import { type NavigationState, type StackActionType, StackActions } from '@react-navigation/native';
import { navigationRef } from './navigationRef';
import { type RouteName, type RouteParams, type ScreenName, SCREENS, TABS } from './routes';

interface Navigator {
  getState: () => NavigationState | undefined;
  dispatch: (action: StackActionType) => void;
}

/** Moves that act on one open screen, wherever it stands by then. Once it is closed, nothing moves. */
export function movesOf(source: string | undefined, { getState, dispatch }: Navigator) {
  function move(action: StackActionType) {
    const state = getState();
    const isOpen = state?.routes.some(({ key }) => key === source);
    if (isOpen) dispatch({ ...action, source, target: state?.key });
  }
  return {
    close: () => move(StackActions.pop()),
    /** Goes back to a screen of that name where one is open: two would share one state. */
    replace<Name extends RouteName>(name: Name, params?: RouteParams[Name]) {
      const isOnTop = getState()?.routes.at(-1)?.key === source;
      const change = isOnTop ? StackActions.popTo : StackActions.replace;
      move(change(name, params));
    },
  };
}

/** For a saga that leads on from the screen it works for. Screens themselves take `useOwnRoute`. */
export function ownRoute(name: ScreenName) {
  const { getRootState: getState, dispatch } = navigationRef;
  const route = getState()?.routes.findLast((open) => open.name === name);
  return movesOf(route?.key, { getState, dispatch });
}

const screens: string[] = Object.values(SCREENS);
const routes: string[] = [...screens, ...Object.values(TABS)];

/** The guest has left the screen, and waits for nothing there. Tabs stay open. */
export function isClosed(route: string) {
  const open = navigationRef.current?.getRootState()?.routes;
  return !!open && screens.includes(route) && !open.some(({ name }) => name === route);
}

/** The guest looks at the page, or at the one that holds the part of that name. */
export function isOnShow(route: string) {
  const shown = navigationRef.current?.getCurrentRoute()?.name;
  return !shown || shown === route || !routes.includes(route);
}
