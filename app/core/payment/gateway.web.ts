import { type GatewayReply, type OpenGateway, type PaymentOptions } from './types';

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

/** A declined attempt does not end it: the guest may try another card in the same window. */
export const openGateway: OpenGateway = async (options) => {
  const Checkout = window.Razorpay ?? (await loadCheckout());
  return new Promise((resolve, reject) => {
    const closed = () => reject(new Error('The payment window was closed'));
    new Checkout({ ...options, handler: resolve, modal: { ondismiss: closed } }).open();
  });
};

/** A script that could not be loaded is asked for again at the next payment. */
function loadCheckout() {
  return new Promise<NonNullable<typeof window.Razorpay>>((resolve, reject) => {
    const element = document.createElement('script');
    const fail = () => {
      clearTimeout(timer);
      element.remove();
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
