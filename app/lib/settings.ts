import { demoHost } from './demoHost';

const productionHost = process.env.EXPO_PUBLIC_API_HOST ?? '';
const apiHost = productionHost || demoHost();
const testHosts = process.env.EXPO_PUBLIC_TEST_HOSTS?.split(' ').filter(Boolean) ?? [];

/** What differs from build to build. The values come from the environment, see `.env.example`. */
export const settings = {
  productionHost,
  apiHost,
  /** What the developer options offer: the usual one in the middle of the four test servers. */
  hosts: [...testHosts.slice(0, 2), apiHost, ...testHosts.slice(2)],
  tenantToken: {
    // The demo server takes any, and the developer options save none without one.
    debug: process.env.EXPO_PUBLIC_TENANT_TOKEN_DEBUG || 'demo',
    prod: process.env.EXPO_PUBLIC_TENANT_TOKEN ?? '',
  },
  paymentKey: {
    debug: process.env.EXPO_PUBLIC_PAYMENT_KEY_DEBUG ?? '',
    prod: process.env.EXPO_PUBLIC_PAYMENT_KEY ?? '',
  },
  /** Without a production host it is the demo server that opens the orders. */
  paymentStandIn: !productionHost || process.env.EXPO_PUBLIC_PAYMENT_STAND_IN === '1',
  clientId: {
    debug: process.env.EXPO_PUBLIC_CLIENT_ID_DEBUG ?? '',
    prod: process.env.EXPO_PUBLIC_CLIENT_ID ?? '',
  },
  suggestHost: process.env.EXPO_PUBLIC_SUGGEST_HOST || apiHost,
  placesHost:
    process.env.EXPO_PUBLIC_PLACES_HOST ||
    (productionHost ? 'https://places.googleapis.com' : `${apiHost}/demo/maps`),
  placesKey: {
    android: process.env.EXPO_PUBLIC_PLACES_API_KEY_ANDROID ?? '',
    ios: process.env.EXPO_PUBLIC_PLACES_API_KEY_IOS ?? '',
  },
  routesHost:
    process.env.EXPO_PUBLIC_ROUTES_HOST ||
    (productionHost ? 'https://routes.googleapis.com' : `${apiHost}/demo/maps`),
  directionsKey: process.env.EXPO_PUBLIC_DIRECTIONS_API_KEY ?? '',
  /** For browsers, with {x}, {y} and {z} in it. */
  mapTiles: process.env.EXPO_PUBLIC_MAP_TILES ?? '',
  mapsPage: process.env.EXPO_PUBLIC_MAPS_PAGE || 'https://www.google.com/maps',
  website: process.env.EXPO_PUBLIC_WEBSITE || 'https://www.tarvilo.in',
  recaptchaHost: process.env.EXPO_PUBLIC_RECAPTCHA_HOST || 'https://www.google.com',
  appStorePage: process.env.EXPO_PUBLIC_APP_STORE_PAGE ?? '',
  playStorePage:
    process.env.EXPO_PUBLIC_PLAY_STORE_PAGE ||
    'https://play.google.com/store/apps/details?id=in.tarvilo.guests',
  customerCare: process.env.EXPO_PUBLIC_CUSTOMER_CARE ?? '',
  rightsReserved: process.env.EXPO_PUBLIC_RIGHTS_RESERVED || '© Tarvilo. All rights reserved.',
  cleverTapAccount: process.env.EXPO_PUBLIC_CLEVERTAP_ACCOUNT ?? '',
  sentryDsn: process.env.EXPO_PUBLIC_SENTRY_DSN ?? '',
  sentryDsnDev: process.env.EXPO_PUBLIC_SENTRY_DSN_DEV ?? '',
};
