import { logError, Toast } from '@tarvilo/base';
import { type SagaGenerator } from 'typed-redux-saga';
import { RazorpayUtils, Strings } from '#/core/constants';
import { callWithTimeout } from '#/core/payment/callWithTimeout';
import { BookingConfirmation } from '../../booking-confirmation';

/**
 * Fetches what a booking leads to. Without it nothing may be sent: the guest would not get to the
 * gateway, or never see what came of it. They have been told then.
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
