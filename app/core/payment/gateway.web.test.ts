import type * as Gateway from './gateway';
import { type PaymentOptions } from './types';

const options = { order_id: 'order_1' } as PaymentOptions;
const reply = { razorpay_order_id: '1', razorpay_payment_id: '2', razorpay_signature: '3' };
const scripts = () => document.head.querySelectorAll<HTMLScriptElement>('script[src*=checkout]');

type Settings = ConstructorParameters<NonNullable<typeof window.Razorpay>>[0];

let loadGateway: typeof Gateway.loadGateway;

/** The gateway is fetched once in the life of a page. */
beforeEach(async () => {
  jest.useRealTimers();
  jest.resetModules();
  scripts().forEach((script) => script.remove());
  delete window.Razorpay;
  ({ loadGateway } = await import('./gateway'));
});

/** The window of the gateway, in which the guest does as told. */
function arrive(act: (settings: Settings) => void) {
  window.Razorpay = class {
    constructor(private settings: Settings) {}
    open = () => act(this.settings);
  };
  scripts()[0]?.dispatchEvent(new Event('load'));
}

const pay = async () => (await loadGateway())(options);

test('the gateway is fetched ahead of the first payment, again if that fails, and then once', async () => {
  const refused = loadGateway();
  scripts()[0]?.dispatchEvent(new Event('error'));
  await expect(refused).rejects.toThrow('could not be loaded');
  expect(scripts()).toHaveLength(0);

  void loadGateway();
  const paid = pay();
  expect(scripts()).toHaveLength(1);
  arrive(({ handler, order_id }) => handler({ ...reply, razorpay_order_id: order_id }));
  await expect(paid).resolves.toEqual({ ...reply, razorpay_order_id: 'order_1' });

  arrive(({ modal }) => modal.ondismiss());
  await expect(pay()).rejects.toThrow('closed');
  expect(scripts()).toHaveLength(1);
});

const nextTask = () => new Promise((resolve) => setTimeout(resolve));

test('a gateway that is gone without a word gives the page back, however long it was open', async () => {
  const cover = document.createElement('div');
  const paid = pay();
  arrive(() => document.body.append(cover));
  const ended = jest.fn();
  void paid.then(ended);
  await nextTask();
  jest.useFakeTimers();
  await jest.advanceTimersByTimeAsync(3_600_000);
  expect(ended).not.toHaveBeenCalled();

  cover.style.display = 'none';
  await jest.advanceTimersByTimeAsync(3000);
  expect(ended).toHaveBeenCalledWith(undefined);
});
