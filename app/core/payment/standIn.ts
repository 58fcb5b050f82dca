import { type GatewayReply, type OpenGateway } from './types';

/** A payment that waits for the guest's choice in the stand-in of the gateway. */
export interface StandInPayment {
  orderId: string;
  end: (reply?: GatewayReply) => void;
  fail: (code: string, description: string) => void;
}

let payment: StandInPayment | undefined;
let announce = () => {};

export const openStandIn: OpenGateway = ({ order_id: orderId }) =>
  new Promise<GatewayReply | undefined>((end, reject) => {
    const fail = (code: string, description: string) => reject({ code, description });
    show({ orderId, end, fail });
  }).finally(() => show(undefined));

function show(next: StandInPayment | undefined) {
  payment = next;
  announce();
}

export const standIn = {
  read: () => payment,
  /** For the one place in the app that draws it. */
  subscribe(listener: () => void) {
    announce = listener;
    return () => {
      announce = () => {};
    };
  },
};
