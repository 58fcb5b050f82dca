import { AppState, type AppStateStatus } from 'react-native';
import RazorpayCheckout from 'react-native-razorpay';
import { loadGateway } from './gateway';
import { type PaymentOptions } from './types';

jest.mock('react-native-razorpay', () => ({ __esModule: true, default: { open: jest.fn() } }));

test('if Android closes the gateway, the payment ends when the app is active again, even after an hour', async () => {
  jest.useFakeTimers();
  const changes = jest.spyOn(AppState, 'addEventListener');
  jest.mocked(RazorpayCheckout.open).mockReturnValue(new Promise(() => {}));
  const open = await loadGateway();
  const ended = jest.fn();
  void open({ order_id: 'order_1' } as PaymentOptions).then(ended);
  const become = (state: AppStateStatus) => changes.mock.lastCall?.[1](state);

  become('background');
  await jest.advanceTimersByTimeAsync(3_600_000);
  expect(ended).not.toHaveBeenCalled();

  become('active');
  await jest.advanceTimersByTimeAsync(10_000);
  expect(ended).toHaveBeenCalledWith(undefined);
});
