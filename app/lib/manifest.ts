import { type AppManifest } from '@tarvilo/base';
import { settings } from './settings';

/** Facts about this build. Without a production host all requests go to the demo server. */
export const manifest = {
  version: '5.0.6',
  'android-version-code': 208,
  ACTUAL_PROD_URL: settings.productionHost,
  apiHost: { debug: settings.apiHost, prod: settings.apiHost },
  tenantToken: settings.tenantToken,
  razorpayToken: settings.paymentKey,
  paymentStandIn: settings.paymentStandIn,
  clientId: settings.clientId,
  PLACES_API_KEY: settings.placesKey,
  DIRECTIONS_API_KEY: settings.directionsKey,
  /** If true, debug builds report errors, too. */
  enableSentry: false,
  SENTRY_DEFAULT_RELEASE: true,
} satisfies AppManifest & Record<string, unknown>;
