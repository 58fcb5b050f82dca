import { onceUncovered } from './onceUncovered';
import { type GatewayReply, type LoadGateway, type PaymentOptions } from './types';

interface CheckoutSettings extends PaymentOptions {
  handler: (reply: GatewayReply) => void;
  modal: { ondismiss: () => void };
}

declare global {
  interface Window {
    Razorpay?: new (settings: CheckoutSettings) => { open: () => void };
  }
}

const script = 'https://checkout.razorpay.com/v1/checkout.js';
const LONGEST_LOAD = 30_000;

let loading: ReturnType<typeof loadScript> | undefined;

/** A declined card does not end the payment: the guest can try another one in the same window. */
export const loadGateway: LoadGateway = async () => {
  const Checkout = window.Razorpay ?? (await (loading ??= loadScript()));
  return (options) =>
    new Promise((resolve, reject) => {
      const stop = onceUncovered(() => resolve(undefined));
      const handler = (reply: GatewayReply) => {
        stop();
        resolve(reply);
      };
      const ondismiss = () => {
        stop();
        reject(new Error('The payment window was closed'));
      };
      new Checkout({ ...options, handler, modal: { ondismiss } }).open();
    });
};

/** If the script cannot be loaded, the next payment tries again. */
function loadScript() {
  return new Promise<NonNullable<typeof window.Razorpay>>((resolve, reject) => {
    const element = document.createElement('script');
    const fail = () => {
      clearTimeout(timer);
      element.remove();
      loading = undefined;
      reject(new Error('The payment gateway could not be loaded'));
    };
    const timer = setTimeout(fail, LONGEST_LOAD);
    element.src = script;
    element.onerror = fail;
    element.onload = () => {
      clearTimeout(timer);
      if (window.Razorpay) resolve(window.Razorpay);
      else fail();
    };
    document.head.append(element);
  });
}
