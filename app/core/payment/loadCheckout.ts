import { AppInfoLayer } from '@tarvilo/base';
import { manifest } from '#/lib/manifest';
import { loadGateway } from './gateway';
import { openStandIn } from './standIn';
import { type LoadGateway } from './types';

let isOpen = false;

/** Takes one payment at a time: the gateway would tell its result to everybody who waits for one. */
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

/** The real gateway knows no order of the demo server. Real guests never see its stand-in. */
function isForDemo() {
  return manifest.paymentStandIn && AppInfoLayer.getApiHost() !== manifest.ACTUAL_PROD_URL;
}
