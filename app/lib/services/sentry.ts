import { breadcrumbsIntegration, init, reactNavigationIntegration } from '@sentry/react-native';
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
    beforeBreadcrumb: (step) => ({ ...step, data: hidePaymentLinks(step.data) }),
    beforeSendSpan: (span) => ({ ...span, data: hidePaymentLinks(span.data) }),
    beforeSend: (event) => ({ ...event, request: hidePaymentLinks(event.request) }),
  });
}

/** Reports name the addresses that were called, and in a browser the page's own. */
function hidePaymentLinks<Facts extends object | undefined>(facts: Facts): Facts {
  const entries = Object.entries(facts ?? {});
  const hidden = entries.map(([name, value]) => [
    name,
    typeof value === 'string' ? hidePaymentLink(value) : value,
  ]);
  return facts && (Object.fromEntries(hidden) as Facts);
}
