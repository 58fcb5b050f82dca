import { SCREENS, TABS } from './routes';

/** Patterns that tell the kind of a link. They match anywhere in the link. */
export const deepLinkRegex = {
  srpRegex: /hotels-in-*|search/,
  // Use only one ".*", because with three of them a long link freezes the app for seconds.
  pdpRegex: /hotels-in-[^/\n]*\/.*\.html/,
  referRegex: /invite\/(.*)|refer-and-earn(.*)/,
  loginRegex: /user\/home/,
  tripsRegex: /user\/bookings/,
  reviewsRegex: /reviews/,
  dealsRegex: /deals\/(.*)/,
  partPaymentRegex: /checkout\/paymentlink/,
  notificationsRegex: /notifications/,
  webRegex: /web\/weburl=(.*)/,
  shareSheetRegex: /share-content/,
  brandsRegex: /brands\/(.*)/,
};

/** Links that only open a page. An address matches if it contains one of them. */
export const pageLinks = {
  'user/scratch-cards': SCREENS.SCRATCH_CARD,
  'user/tarv-credits': SCREENS.WALLET,
  'user/orvane': SCREENS.MEMBERSHIP,
  offers: TABS.OFFERS,
  discover: TABS.DISCOVER,
};

export const findPageLink = (address: string) =>
  (Object.keys(pageLinks) as (keyof typeof pageLinks)[]).find((link) => address.includes(link));

/** Whether the app has a screen for an address. Everything else is a web page. */
export function isDeepLink(address: string) {
  const isKnown = Object.values(deepLinkRegex).some((pattern) => pattern.test(address));
  return isKnown || findPageLink(address) !== undefined;
}
