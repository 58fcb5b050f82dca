import type * as Gateway from './gateway';
import { type PaymentOptions } from './types';

const options = { order_id: 'order_1' } as PaymentOptions;
const reply = { razorpay_order_id: '1', razorpay_payment_id: '2', razorpay_signature: '3' };
const scripts = () => document.head.querySelectorAll<HTMLScriptElement>('script[src*=checkout]');

type Settings = ConstructorParameters<NonNullable<typeof window.Razorpay>>[0];

let loadGateway: typeof Gateway.loadGateway;

/** The module loads the gateway only once, so each test gets a new module. */
beforeEach(async () => {
  jest.useRealTimers();
  jest.resetModules();
  scripts().forEach((script) => script.remove());
  delete window.Razorpay;
  ({ loadGateway } = await import('./gateway'));
});

/** Finishes loading the gateway's script. `act` is what the guest does in the gateway's window. */
function arrive(act: (settings: Settings) => void) {
  window.Razorpay = class {
    constructor(private settings: Settings) {}
    open = () => act(this.settings);
  };
  scripts()[0]?.dispatchEvent(new Event('load'));
}

const pay = async () => (await loadGateway())(options);

test('the gateway loads before the first payment, again after a failure, and then never again', async () => {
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

test('the payment ends when the gateway disappears without a result, even after an hour', async () => {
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
