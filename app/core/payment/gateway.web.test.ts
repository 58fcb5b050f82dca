import { openGateway } from './gateway';
import { type PaymentOptions } from './types';

const options = { order_id: 'order_1' } as PaymentOptions;
const reply = { razorpay_order_id: '1', razorpay_payment_id: '2', razorpay_signature: '3' };
const script = () => document.head.querySelector<HTMLScriptElement>('script[src*=checkout]');

type Settings = ConstructorParameters<NonNullable<typeof window.Razorpay>>[0];

/** The window of the gateway, in which the guest does as told. */
function arrive(act: (settings: Settings) => void) {
  window.Razorpay = class {
    constructor(private settings: Settings) {}
    open = () => act(this.settings);
  };
  script()?.dispatchEvent(new Event('load'));
}

test('the gateway is fetched with the first payment, again if that fails, and then once', async () => {
  const refused = openGateway(options);
  script()?.dispatchEvent(new Event('error'));
  await expect(refused).rejects.toThrow('could not be loaded');
  expect(script()).toBeNull();

  const paid = openGateway(options);
  arrive(({ handler, order_id }) => handler({ ...reply, razorpay_order_id: order_id }));
  await expect(paid).resolves.toEqual({ ...reply, razorpay_order_id: 'order_1' });

  arrive(({ modal }) => modal.ondismiss());
  await expect(openGateway(options)).rejects.toThrow('closed');
  expect(document.head.querySelectorAll('script[src*=checkout]')).toHaveLength(1);
});
