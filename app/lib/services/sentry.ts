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

/** The navigator registers itself here, so that reports tell on which screen the guest was. */
export const routingInstrumentation = reactNavigationIntegration();

/** Silent in a build without an address to report to. */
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
    // Reports tell what came before an error, but not the console: it shows what guests have sent.
    integrations: [routingInstrumentation, breadcrumbsIntegration({ console: false })],
    sendDefaultPii: true,
    attachScreenshot: true,
    // Crashes that only the phone's own half sees are told with these steps.
    beforeBreadcrumb: hidePaymentLinks,
    beforeSend: hidePaymentLinks,
    beforeSendTransaction: hidePaymentLinks,
  });
}

/**
 * Reports name addresses in many places: calls, the page's own, the one that led to it. What the
 * library keeps beside a report is no text and is not sent.
 */
function hidePaymentLinks<Report extends object>(report: Report): Report {
  const { sdkProcessingMetadata, ...told } = report as Report &
    Pick<Event, 'sdkProcessingMetadata'>;
  const hidden = JSON.stringify(told, (_, value) =>
    typeof value === 'string' ? hidePaymentLink(value) : value,
  );
  return { ...JSON.parse(hidden), sdkProcessingMetadata };
}
