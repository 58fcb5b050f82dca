import { AppInfoLayer } from '@tarvilo/base';

/**
 * True if the API and the page have the same origin. Browsers ask a server of another origin which
 * headers it allows, and this server may refuse unknown headers.
 */
export const canSendAnyHeader = () =>
  new URL(AppInfoLayer.getApiHost() ?? '', window.location.href).origin === window.location.origin;
