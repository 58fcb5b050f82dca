import { type LinkingOptions } from '@react-navigation/native';
import { selectIsLoggedIn } from '#/state/profile/selectors';
import { store } from '#/state/store/storeRef';
import { getDealLink } from './dealLink';
import { takeLink } from './linkIntake';
import { pageLinks } from './linkPatterns';
import { navigationInfo } from './navigationRef';
import { getPropertyLink } from './propertyLink';
import { getResultsLink } from './resultsLink';
import { type RouteParams, SCREENS, TABS } from './routes';

/** Needed on phones only: in browsers, the page's URL is the only link. */
export function listenForLinks() {}
export function followLaunchLink() {}

type State = Parameters<NonNullable<LinkingOptions<object>['getPathFromState']>>[0];
type Route = State['routes'][number];

/** In browsers, each page that a link can open has that link as its URL. */
export const linking: LinkingOptions<object> = {
  prefixes: [],
  /** The URL that the app was opened with is handled like any other link. */
  getStateFromPath(path) {
    if (!navigationInfo.isNavReady) {
      takeLink(path);
      window.addEventListener('popstate', startAgain);
    }
    // The guest went back to a history entry from before a reload. The navigator does not know its
    // page, so load the URL.
    else window.location.replace(path);
    return undefined;
  },
  getPathFromState(state) {
    const link = pagesOf(state).reverse().map(writeLink).find(Boolean) ?? '';
    // Encode the URL as the browser does: the navigator compares URLs to find its pages again.
    const { pathname, search } = new URL(`/${link}`, window.location.origin);
    return pathname + search;
  },
};

/**
 * Reloads the page if the guest goes back while the app is starting, because the app has then read
 * the wrong URL.
 */
function startAgain() {
  if (!navigationInfo.isNavReady) window.location.reload();
}

/**
 * Returns the open pages from bottom to top. Of the tabs, the list contains only the one that the
 * guest sees.
 */
function pagesOf({ routes, index = routes.length - 1 }: State): Route[] {
  const open = routes.slice(0, index + 1);
  return open.flatMap((route) => (route.state ? (pagesOf(route.state).at(-1) ?? []) : route));
}

/**
 * How each page gets its URL. A page that is not in this list keeps the URL of the page below it.
 * Its own link would do something, such as pay, or would reveal something private.
 */
const links: Partial<Record<string, (params: never) => string | undefined>> = {
  [SCREENS.SRP]: getResultsLink,
  [SCREENS.PDP]: getPropertyLink,
  [SCREENS.OFFERS_SRP]: (params: RouteParams[typeof SCREENS.OFFERS_SRP]) => getDealLink(params),
  [TABS.TRIPS]: () => 'user/bookings',
  [SCREENS.REFER_AND_EARN]: () => 'refer-and-earn',
  [SCREENS.SYNC_CONTACTS]: () => 'refer-and-earn/sync-contacts',
  // The update page keeps the current URL. Its button reloads the app, and the guest then continues
  // on the page where they were.
  [SCREENS.FORCE_UPGRADE]: () => (window.location.pathname + window.location.search).slice(1),
  // The profile has a link only if the guest is signed in. Otherwise the link would open the
  // sign-in sheet.
  [TABS.PROFILE]: () => (selectIsLoggedIn(store.getState()) ? 'user/home' : undefined),
  ...Object.fromEntries(Object.entries(pageLinks).map(([link, page]) => [page, () => link])),
};

const writeLink = ({ name, params }: Route) => links[name]?.(params as never);
