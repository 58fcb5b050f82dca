import {
  createNavigationContainerRef,
  type NavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native';

/**
 * The only reference to the navigator. Empty while none is mounted, for example during the
 * walkthrough.
 */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

const known = new WeakSet<NavigationContainerRef<ParamListBase>>();

/**
 * Sets `navigationRef` to the newest navigator. Android may open a new window before it closes the
 * old one, and React attaches the old navigator again each time it renders.
 */
export function attachNavigator(navigator: NavigationContainerRef<ParamListBase> | null) {
  if (!navigator) return;
  if (!navigationRef.current || !known.has(navigator)) navigationRef.current = navigator;
  known.add(navigator);
  return () => {
    if (navigationRef.current === navigator) navigationRef.current = null;
  };
}

/**
 * Returns the key of the page on top. Every open page has its own key, even if two have the same
 * name.
 */
export const getKeyOnShow = () => navigationRef.current?.getCurrentRoute()?.key;

interface NavigationInfo {
  isNavReady: boolean;
  /** The innermost focused route, a tab included. */
  currentRouteName?: string;
  /** A link is being opened: the next page on top belongs to it. */
  isFollowingLink: boolean;
  /** The page on top was opened by a link. */
  isLinkedPage: boolean;
  /** Number of dialogs that are open over the page. */
  openDialogs: number;
}

export const navigationInfo: NavigationInfo = {
  isNavReady: false,
  isFollowingLink: false,
  isLinkedPage: false,
  openDialogs: 0,
};
