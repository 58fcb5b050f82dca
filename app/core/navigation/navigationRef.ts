import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';

/** The one reference to the navigator. It is empty while the walkthrough shows. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

interface NavigationInfo {
  isNavReady: boolean;
  /** The innermost focused route, a tab included. */
  currentRouteName?: string;
}

export const navigationInfo: NavigationInfo = { isNavReady: false };
