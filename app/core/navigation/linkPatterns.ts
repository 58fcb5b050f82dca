/** What a link leads to, told by any part of its text. */
export const deepLinkRegex = {
  srpRegex: /hotels-in-*|search/,
  // One ".*" is enough: with three, a long link freezes the app for seconds.
  pdpRegex: /hotels-in-[^/\n]*\/.*\.html/,
  referRegex: /invite\/(.*)|refer-and-earn(.*)/,
  loginRegex: /user\/home/,
  reviewsRegex: /reviews/,
  dealsRegex: /deals\/(.*)/,
  partPaymentRegex: /checkout\/paymentlink/,
  bookingsRegex: /user\/bookings/,
  walletRegex: /user\/tarv-credits/,
  scratchCardRegex: /user\/scratch-cards/,
  notificationsRegex: /notifications/,
  orvaneRegex: /user\/orvane/,
  webRegex: /web\/weburl=(.*)/,
  shareSheetRegex: /share-content/,
  brandsRegex: /brands\/(.*)/,
  offersRegex: /offers/,
  discoverRegex: /discover/,
};

/** Whether the app has a screen for an address. Everything else is a web page. */
export function isDeepLink(address: string) {
  return Object.values(deepLinkRegex).some((pattern) => pattern.test(address));
}
