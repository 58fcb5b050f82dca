import { AppInfoLayer } from '@tarvilo/base';

/**
 * Before a request to another origin, browsers ask that server which headers it allows. It may
 * refuse unknown headers.
 */
export const canSendAnyHeader = () =>
  new URL(AppInfoLayer.getApiHost() ?? '', window.location.href).origin === window.location.origin;
