import { demoHost } from './demoHost';

/** Removes a slash at the end of a host, because the paths that follow it start with a slash. */
const readHost = (host = '') => host.replace(/\/+$/, '');

const productionHost = readHost(process.env.EXPO_PUBLIC_API_HOST);
const apiHost = productionHost || demoHost();

/**
 * Test servers with their tokens and keys. The bundler evaluates the condition below, so that
 * releases with a production host do not contain these values.
 */
const forTests =
  __DEV__ || process.env.EXPO_PUBLIC_DEBUG_BUILD === '1' || !process.env.EXPO_PUBLIC_API_HOST
    ? {
        hosts: process.env.EXPO_PUBLIC_TEST_HOSTS?.split(' ').map(readHost).filter(Boolean),
        tenantToken: process.env.EXPO_PUBLIC_TENANT_TOKEN_DEBUG,
        paymentKey: process.env.EXPO_PUBLIC_PAYMENT_KEY_DEBUG,
        clientId: process.env.EXPO_PUBLIC_CLIENT_ID_DEBUG,
        sentryDsn: process.env.EXPO_PUBLIC_SENTRY_DSN_DEV,
      }
    : {};
const testHosts = forTests.hosts ?? [];

/** Settings that differ between builds. They come from the environment, see `.env.example`. */
export const settings = {
  productionHost,
  apiHost,
  /**
   * The servers that testers can choose in the developer options. The usual server comes after the
   * first two test servers.
   */
  hosts: [...testHosts.slice(0, 2), apiHost, ...testHosts.slice(2)],
  tenantToken: {
    // The demo server accepts any token, but the developer options cannot save an empty one.
    debug: forTests.tenantToken || 'demo',
    prod: process.env.EXPO_PUBLIC_TENANT_TOKEN ?? '',
  },
  paymentKey: {
    debug: forTests.paymentKey ?? '',
    prod: process.env.EXPO_PUBLIC_PAYMENT_KEY ?? '',
  },
  /**
   * True if a dialog can replace the payment gateway. The demo server needs the dialog, because the
   * gateway does not know the orders of this server.
   */
  paymentStandIn: !productionHost || process.env.EXPO_PUBLIC_PAYMENT_STAND_IN === '1',
  clientId: {
    debug: forTests.clientId ?? '',
    prod: process.env.EXPO_PUBLIC_CLIENT_ID ?? '',
  },
  suggestHost: readHost(process.env.EXPO_PUBLIC_SUGGEST_HOST) || apiHost,
  placesHost:
    readHost(process.env.EXPO_PUBLIC_PLACES_HOST) ||
    (productionHost ? 'https://places.googleapis.com' : `${apiHost}/demo/maps`),
  placesKey: {
    android: process.env.EXPO_PUBLIC_PLACES_API_KEY_ANDROID ?? '',
    ios: process.env.EXPO_PUBLIC_PLACES_API_KEY_IOS ?? '',
  },
  routesHost:
    readHost(process.env.EXPO_PUBLIC_ROUTES_HOST) ||
    (productionHost ? 'https://routes.googleapis.com' : `${apiHost}/demo/maps`),
  directionsKey: process.env.EXPO_PUBLIC_DIRECTIONS_API_KEY ?? '',
  /** The address of the map's tiles in browsers. The map replaces {x}, {y} and {z}. */
  mapTiles:
    process.env.EXPO_PUBLIC_MAP_TILES ||
    (productionHost ? '' : `${apiHost}/pictures/map/{z}/{x}/{y}.svg`),
  mapsPage: process.env.EXPO_PUBLIC_MAPS_PAGE || 'https://www.google.com/maps',
  website: readHost(process.env.EXPO_PUBLIC_WEBSITE) || 'https://www.tarvilo.in',
  recaptchaHost: readHost(process.env.EXPO_PUBLIC_RECAPTCHA_HOST) || 'https://www.google.com',
  appStorePage: process.env.EXPO_PUBLIC_APP_STORE_PAGE ?? '',
  playStorePage:
    process.env.EXPO_PUBLIC_PLAY_STORE_PAGE ||
    'https://play.google.com/store/apps/details?id=in.tarvilo.guests',
  customerCare: process.env.EXPO_PUBLIC_CUSTOMER_CARE ?? '',
  rightsReserved: process.env.EXPO_PUBLIC_RIGHTS_RESERVED || '© Tarvilo. All rights reserved.',
  cleverTapAccount: process.env.EXPO_PUBLIC_CLEVERTAP_ACCOUNT ?? '',
  sentryDsn: process.env.EXPO_PUBLIC_SENTRY_DSN ?? '',
  sentryDsnDev: forTests.sentryDsn ?? '',
};
