import { logError, Toast } from '@tarvilo/base';
import { type SagaGenerator } from 'typed-redux-saga';
import { RazorpayUtils, Strings } from '#/core/constants';
import { callWithTimeout } from '#/core/payment/callWithTimeout';
import { BookingConfirmation } from '../../booking-confirmation';

/**
 * Loads the scripts of the payment gateway and of the confirmation page before the app books
 * anything. If a script cannot be loaded, tells the guest and returns false.
 */
export function* fetchOutcome(isPayAtHotel: boolean): SagaGenerator<boolean> {
  try {
    const [gateway] = yield* callWithTimeout(() =>
      Promise.all([isPayAtHotel || RazorpayUtils.fetchCheckout(), BookingConfirmation.fetch()]),
    );
    if (gateway) return true;
  } catch (error) {
    logError('The confirmation of a booking cannot be fetched', error);
  }
  Toast.show(Strings.PAYMENT.CANNOT_GO_ON, true);
  return false;
}
