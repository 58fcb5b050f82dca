import {
  createNavigationContainerRef,
  type NavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native';

/** The one reference to the navigator. It is empty while the walkthrough shows. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

const attached = new Set<NavigationContainerRef<ParamListBase>>();

/** Android may open a new window before it has closed the old one, which must leave the new one alone. */
export function attachNavigator(navigator: NavigationContainerRef<ParamListBase> | null) {
  if (!navigator) return;
  attached.add(navigator);
  navigationRef.current = navigator;
  return () => {
    attached.delete(navigator);
    navigationRef.current = [...attached].at(-1) ?? null;
  };
}

/** Tells the page on show from every other one, also of its kind. */
export const getKeyOnShow = () => navigationRef.current?.getCurrentRoute()?.key;

interface NavigationInfo {
  isNavReady: boolean;
  /** The innermost focused route, a tab included. */
  currentRouteName?: string;
  /** A link is being followed: the next page that shows is the one it stands for. */
  isFollowingLink: boolean;
  /** The page on show is one that a link has opened. */
  isLinkedPage: boolean;
  /** How many lie over the page. */
  openDialogs: number;
}

export const navigationInfo: NavigationInfo = {
  isNavReady: false,
  isFollowingLink: false,
  isLinkedPage: false,
  openDialogs: 0,
};
