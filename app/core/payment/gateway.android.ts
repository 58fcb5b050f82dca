import { AppState } from 'react-native';
import RazorpayCheckout from 'react-native-razorpay';
import { type GatewayReply, type LoadGateway } from './types';

/**
 * Milliseconds to wait for the result once the app is active again. Usually the gateway has
 * reported it before.
 */
const LAST_WORDS = 5000;

/**
 * The gateway is a window above the app's. Android closes it when the guest presses a link or the app's
 * icon, and the library may then never report how the payment has ended.
 */
export const loadGateway: LoadGateway = async () => async (options) => {
  let giveUp: () => void;
  const isGone = new Promise<undefined>((resolve) => (giveUp = () => resolve(undefined)));
  let lastWords = setTimeout(() => giveUp(), LAST_WORDS);
  const appState = AppState.addEventListener('change', (state) => {
    clearTimeout(lastWords);
    if (state === 'active') lastWords = setTimeout(giveUp, LAST_WORDS);
  });
  try {
    return await Promise.race([RazorpayCheckout.open<GatewayReply>(options), isGone]);
  } finally {
    clearTimeout(lastWords);
    appState.remove();
  }
};
