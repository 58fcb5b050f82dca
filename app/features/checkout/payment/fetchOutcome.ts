import { logError, Toast } from '@tarvilo/base';
import { RazorpayUtils, Strings } from '#/core/constants';
import { BookingConfirmation } from '../../booking-confirmation';

/**
 * Fetches what a booking leads to. Without it nothing may be sent: the guest would not get to the
 * gateway, or never see what came of it. They have been told then.
 */
export async function fetchOutcome({ isPayAtHotel }: { isPayAtHotel: boolean }) {
  try {
    const gateway = isPayAtHotel || RazorpayUtils.fetchCheckout();
    await BookingConfirmation.fetch();
    if (await gateway) return true;
  } catch (error) {
    logError('The confirmation of a booking cannot be fetched', error);
  }
  Toast.show(Strings.PAYMENT.CANNOT_GO_ON, true);
  return false;
}
