import { AppInfoLayer } from '@tarvilo/base';
import { manifest } from '#/lib/manifest';
import { openGateway } from './gateway';
import { openStandIn } from './standIn';
import { type OpenGateway } from './types';

let isOpen = false;

/** Takes one payment at a time: the gateway would tell its result to everybody who waits for one. */
export const openCheckout: OpenGateway = async (options) => {
  if (isOpen) throw new Error('A payment is open already');
  isOpen = true;
  try {
    return await (isForDemo() ? openStandIn : openGateway)(options);
  } finally {
    isOpen = false;
  }
};

/** The real gateway knows no order of the demo server. Real guests never see its stand-in. */
function isForDemo() {
  return manifest.paymentStandIn && AppInfoLayer.getApiHost() !== manifest.ACTUAL_PROD_URL;
}
