import { type GatewayReply, type OpenGateway, type PaymentOptions } from './types';

/** An open payment on a demo server. The guest chooses its result in `StandInDialog`. */
export interface StandInPayment {
  orderId: string;
  payer: PaymentOptions['prefill'];
  end: (reply?: GatewayReply) => void;
  fail: (code: string, description: string) => void;
}

let payment: StandInPayment | undefined;
let announce = () => {};

export const openStandIn: OpenGateway = ({ order_id: orderId, prefill: payer }) =>
  new Promise<GatewayReply | undefined>((end, reject) => {
    const fail = (code: string, description: string) => reject({ code, description });
    show({ orderId, payer, end, fail });
  }).finally(() => show(undefined));

function show(next: StandInPayment | undefined) {
  payment = next;
  announce();
}

export const standIn = {
  read: () => payment,
  /** Keeps only one listener, because only `StandInHost` subscribes. */
  subscribe(listener: () => void) {
    announce = listener;
    return () => {
      // Android may open a new window, with its own `StandInHost`, before it closes the old window.
      // Keep the listener of the new host.
      if (announce === listener) announce = () => {};
    };
  },
};
