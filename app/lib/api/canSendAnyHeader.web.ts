import { AppInfoLayer } from '@tarvilo/base';

/** Another origin is asked first which headers it takes, and may refuse one that it doesn't know. */
export const canSendAnyHeader = () =>
  new URL(AppInfoLayer.getApiHost() ?? '', window.location.href).origin === window.location.origin;
