import { AppInfoLayer } from '@tarvilo/base';
import { manifest } from '#/lib/manifest';
import { loadGateway } from './gateway';
import { openStandIn } from './standIn';
import { type LoadGateway } from './types';

let isOpen = false;

/** Allows one payment at a time, because the gateway would report its result to every open one. */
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
 * The real gateway does not know the demo server's orders. Real guests must never see the stand-in.
 */
function isForDemo() {
  return manifest.paymentStandIn && AppInfoLayer.getApiHost() !== manifest.ACTUAL_PROD_URL;
}
