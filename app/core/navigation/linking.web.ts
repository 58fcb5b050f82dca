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

/** The address of the page is the only link that browsers have. */
export function listenForLinks() {}
export function followLaunchLink() {}

type State = Parameters<NonNullable<LinkingOptions<object>['getPathFromState']>>[0];
type Route = State['routes'][number];

/** In browsers, each page that a link can open has that link as its address. */
export const linking: LinkingOptions<object> = {
  prefixes: [],
  /** The address that the app was opened with is a link like any other. */
  getStateFromPath(path) {
    if (!navigationInfo.isNavReady) {
      takeLink(path);
      window.addEventListener('popstate', startAgain);
    }
    // Back to an entry from before a reload, of which the navigator knows nothing.
    else window.location.replace(path);
    return undefined;
  },
  getPathFromState(state) {
    const link = pagesOf(state).reverse().map(writeLink).find(Boolean) ?? '';
    // Written as the browser writes it, by which the navigator finds its pages again.
    const { pathname, search } = new URL(`/${link}`, window.location.origin);
    return pathname + search;
  },
};

/** The guest has gone back while the app was starting: the link that it has read is no longer theirs. */
function startAgain() {
  if (!navigationInfo.isNavReady) window.location.reload();
}

/** The open pages from the bottom up. In place of the tabs stands the one on show. */
function pagesOf({ routes, index = routes.length - 1 }: State): Route[] {
  const open = routes.slice(0, index + 1);
  return open.flatMap((route) => (route.state ? (pagesOf(route.state).at(-1) ?? []) : route));
}

/**
 * A page whose link does something, such as a payment, or tells something private, has none. It keeps
 * the address of the page below.
 */
const links: Partial<Record<string, (params: never) => string | undefined>> = {
  [SCREENS.SRP]: getResultsLink,
  [SCREENS.PDP]: getPropertyLink,
  [SCREENS.OFFERS_SRP]: (params: RouteParams[typeof SCREENS.OFFERS_SRP]) => getDealLink(params),
  [TABS.TRIPS]: () => 'user/bookings',
  [SCREENS.REFER_AND_EARN]: () => 'refer-and-earn',
  [SCREENS.SYNC_CONTACTS]: () => 'refer-and-earn/sync-contacts',
  // Its button loads the app anew, and the guest goes on where they were.
  [SCREENS.FORCE_UPGRADE]: () => (window.location.pathname + window.location.search).slice(1),
  // The link asks those who are signed out to sign in.
  [TABS.PROFILE]: () => (selectIsLoggedIn(store.getState()) ? 'user/home' : undefined),
  ...Object.fromEntries(Object.entries(pageLinks).map(([link, page]) => [page, () => link])),
};

const writeLink = ({ name, params }: Route) => links[name]?.(params as never);
