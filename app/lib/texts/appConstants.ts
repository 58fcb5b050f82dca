import { settings } from '../settings';

/** Addresses and other constants that are not texts of a screen. */
export const appConstants = {
  SENTRY_DSN: settings.sentryDsn,
  SENTRY_DSN_DEV: settings.sentryDsnDev,
  deepLinkPrefix: 'guests://tarvilo/',
  httpsDeepLinkPrefix: `${settings.website}/`,
  tarvilo: 'Tarvilo',
  SignUpRewardAmount: '1500',
  OTPRegex: /(\d{6}) is OTP[\s\S]*Tarvilo./,
  AppStoreReviewUrl: `${settings.appStorePage}?action=write-review`,
  PlayStoreReviewUrl: settings.playStorePage,
  AppStoreMarketPlace: `${settings.appStorePage}?ls=1&mt=8`,
  PlayStoreMarketPlace: settings.playStorePage,
};
