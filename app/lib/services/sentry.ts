import {
  breadcrumbsIntegration,
  type Event,
  init,
  reactNavigationIntegration,
} from '@sentry/react-native';
import { AppInfoLayer, hidePaymentLink } from '@tarvilo/base';
import { manifest } from '../manifest';
import { settings } from '../settings';

export { captureException } from '@sentry/react-native';

/** The navigator registers itself here, so that reports contain the guest's screen. */
export const routingInstrumentation = reactNavigationIntegration();

/** Does nothing in a build without an address for reports. */
export function startErrorReporter() {
  const isDebugBuild = AppInfoLayer.isDebugBuild();
  if (!settings.sentryDsn || !manifest.SENTRY_DEFAULT_RELEASE) return;
  if (isDebugBuild && !manifest.enableSentry) return;
  init({
    dsn: settings.sentryDsn,
    enableAutoSessionTracking: true,
    sessionTrackingIntervalMillis: 60000,
    environment: isDebugBuild ? 'staging' : 'production',
    tracesSampleRate: isDebugBuild ? 1 : 0.5,
    // Leave console messages out of the reports, because these messages show what guests have sent.
    integrations: [routingInstrumentation, breadcrumbsIntegration({ console: false })],
    sendDefaultPii: true,
    attachScreenshot: true,
    // Also clean each breadcrumb: reports of native crashes do not pass through `beforeSend`.
    beforeBreadcrumb: hidePaymentLinks,
    beforeSend: hidePaymentLinks,
    beforeSendTransaction: hidePaymentLinks,
  });
}

/**
 * Hides payment links in all fields of a report. `sdkProcessingMetadata` does not change, because
 * the library needs this field and never sends it.
 */
function hidePaymentLinks<Report extends object>(report: Report): Report {
  const { sdkProcessingMetadata, ...told } = report as Report &
    Pick<Event, 'sdkProcessingMetadata'>;
  const hidden = JSON.stringify(told, (_, value) =>
    typeof value === 'string' ? hidePaymentLink(value) : value,
  );
  return { ...JSON.parse(hidden), sdkProcessingMetadata };
}
