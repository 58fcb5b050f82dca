import { AppInfoLayer } from '@tarvilo/base';
import { manifest } from '#/lib/manifest';
import { loadGateway } from './gateway';
import { openStandIn } from './standIn';
import { type LoadGateway } from './types';

let isOpen = false;

/**
 * Allows only one payment at a time. If two payments were open, the gateway would report the result
 * of one payment to both.
 */
export const loadCheckout: LoadGateway = async () => {
  const open = isForDemo() ? await loadStandIn() : await loadGateway();
  return async (options) => {
    if (isOpen) throw new Error('A payment is open already');
    isOpen = true;
    try {
      return await open(options);
    } finally {
      isOpen = false;
    }
  };
};

async function loadStandIn() {
  await import('./StandInDialog');
  return openStandIn;
}

/**
 * True if the app uses a demo server, because the real gateway does not know that server's orders.
 * False on the real server, because real guests must never see the stand-in.
 */
function isForDemo() {
  return manifest.paymentStandIn && AppInfoLayer.getApiHost() !== manifest.ACTUAL_PROD_URL;
}
