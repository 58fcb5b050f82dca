import {
  createNavigationContainerRef,
  type NavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native';

/**
 * The only reference to the navigator. It is empty while no navigator is mounted, for example
 * during the walkthrough.
 */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

const known = new WeakSet<NavigationContainerRef<ParamListBase>>();

/**
 * Sets `navigationRef` to the newest navigator. Android may open a new window before it closes the
 * old one. React then calls this function again whenever the old navigator renders, but the old
 * navigator must not replace the new one.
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
  /** The name of the page on top. If the tabs are on top, this is the name of the selected tab. */
  currentRouteName?: string;
  /** True while the app opens a link. The next page on top then belongs to the link. */
  isFollowingLink: boolean;
  /** True if a link has opened the page on top. */
  isLinkedPage: boolean;
}

export const navigationInfo: NavigationInfo = {
  isNavReady: false,
  isFollowingLink: false,
  isLinkedPage: false,
};
