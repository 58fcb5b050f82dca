import { AppState } from 'react-native';
import RazorpayCheckout from 'react-native-razorpay';
import { type GatewayReply, type LoadGateway } from './types';

/**
 * How long to wait for the gateway's result after the guest has returned to the app, in
 * milliseconds. Usually the gateway has already reported the result by then.
 */
const LAST_WORDS = 5000;

/**
 * The gateway's window is above the app's window. Android closes the gateway's window when the
 * guest presses a link or the app's icon. The library may then never report how the payment has
 * ended.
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
