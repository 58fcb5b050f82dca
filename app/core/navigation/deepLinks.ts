import { type Dispatch } from '@reduxjs/toolkit';
import { logError } from '@tarvilo/base';
import { appConstants } from '#/lib/texts/appConstants';
import { setNotificationBottomSheetData } from '#/state/app/slice';
import { payWithLink } from '#/state/booking/slice';
import { openDealLink } from './dealLink';
import { decodeLinkValue } from './decodeLinkValue';
import { deepLinkRegex, findPageLink, pageLinks } from './linkPatterns';
import { navigationInfo } from './navigationRef';
import { NavigationService } from './NavigationService';
import { openTrips } from './openTrips';
import { openPropertyLink } from './propertyLink';
import { openResultsLink } from './resultsLink';
import { type LinkQuery, SCREENS, TABS } from './routes';

type OpenLink = (path: string, query: LinkQuery, dispatch: Dispatch) => void;

const { navigate, navigateToTab, reset } = NavigationService;

/** The first pattern that matches the path decides which function opens the link. */
const destinations: [RegExp, OpenLink][] = [
  [deepLinkRegex.dealsRegex, openDealLink],
  [deepLinkRegex.pdpRegex, openPropertyLink],
  [deepLinkRegex.srpRegex, openResultsLink],
  [deepLinkRegex.brandsRegex, openResultsLink],
  [deepLinkRegex.referRegex, openReferral],
  [deepLinkRegex.loginRegex, () => navigateToTab(TABS.PROFILE, { openLoginSheet: true })],
  [deepLinkRegex.tripsRegex, openTrips],
  [
    deepLinkRegex.reviewsRegex,
    (_, { reviewlink, rating }) =>
      navigate(SCREENS.RATING_REVIEW, { hash: decodeLinkValue(reviewlink), rating }),
  ],
  [
    deepLinkRegex.partPaymentRegex,
    (_, { link = '' }, dispatch) => dispatch(payWithLink(decodeLinkValue(link))),
  ],
  [
    deepLinkRegex.webRegex,
    (path) => navigate(SCREENS.WEB_VIEW, { url: getWebUrl(path), title: '' }),
  ],
];

const hotelScreens: (string | undefined)[] = [SCREENS.SRP, SCREENS.PDP];

/**
 * Opens the page of a link, or does what the link asks for. `path` is the part between the app's
 * prefix and the "?". If the guest is looking at hotels, the app asks them first. With `mayAsk`
 * false, it never asks.
 */
export function navigateViaDeepLink(
  path: string,
  query: LinkQuery,
  dispatch: Dispatch,
  mayAsk = true,
) {
  const { httpsDeepLinkPrefix } = appConstants;
  const page = path.startsWith(httpsDeepLinkPrefix) ? path.slice(httpsDeepLinkPrefix.length) : path;
  if (mayAsk && hotelScreens.includes(navigationInfo.currentRouteName)) {
    dispatch(setNotificationBottomSheetData({ path: page, params: query }));
    return;
  }

  const destination = destinations.find(([pattern]) => pattern.test(page));
  const openLink = destination?.[1] ?? openPage;
  navigationInfo.isFollowingLink = true;
  try {
    openLink(page, query, dispatch);
  } catch (error) {
    // Ignore a link with broken encoding. Anybody can write a link, so it may contain errors.
    logError('Link dropped', error);
  }
}

function openReferral(path: string, { tab }: LinkQuery) {
  if (path.includes('invite/')) {
    navigate(SCREENS.REFERRAL_SIGN_UP, { referralCode: path.replace('invite/', '') });
  } else if (path.includes('/sync-contacts')) {
    navigate(SCREENS.SYNC_CONTACTS);
  } else {
    const index = ['refer', 'rewards'].indexOf(tab ?? '');
    navigate(SCREENS.REFER_AND_EARN, { initialTabToLoad: index < 0 ? undefined : index });
  }
}

/**
 * Returns the address of the web page that a link contains. The address ends at its first "=",
 * because links that are already in use rely on this.
 */
function getWebUrl(path: string) {
  const start = 'web/weburl=';
  return path.startsWith(start) ? (path.slice(start.length).split('=')[0] ?? '') : '';
}

function openPage(path: string, query: LinkQuery) {
  const link = findPageLink(path);
  if (link) navigate(pageLinks[link], query);
  else reset(SCREENS.HOME, { screen: TABS.SEARCH });
}
