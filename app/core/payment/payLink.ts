import { ServerError, Toast } from '@tarvilo/base';
import { call, put, type SagaGenerator } from 'typed-redux-saga';
import { PAYMENT } from '#/lib/texts/literals/payment';
import { hideFullScreenLoader, showFullScreenLoader } from '#/state/app/slice';
import { bookingChanged } from '#/state/booking/slice';
import { isUpgradeDemanded } from '../navigation/NavigationService';
import { runToEnd } from '../sagas';
import { callWithTimeout } from './callWithTimeout';
import { createStillThereCheck } from './createStillThereCheck';
import { holdLink } from './heldLink';
import { isSureToPay } from './isSureToPay';
import { RazorpayUtils } from './RazorpayUtils';
import { showNotPaid, showPaymentResult } from './tellResult';
import { type PaymentResult } from './types';

/**
 * Pays an open payment link of a booking, or the one that is found by a call, under the full-screen
 * loader, and tells the guest how it ended. Gives nothing when the payment could not begin.
 */
export const payLink = runToEnd(function* (
  given: string | (() => Promise<string>),
): SagaGenerator<PaymentResult | undefined> {
  const isStillThere = createStillThereCheck();
  if (!(yield* call(isSureToPay))) return undefined;
  yield* put(showFullScreenLoader({ isPaying: true }));
  let link = '';
  try {
    if (!(yield* call(RazorpayUtils.fetchCheckout))) {
      // A new release may have taken it away, and then no second press would help.
      Toast.show(PAYMENT.NO_GATEWAY, true);
      return undefined;
    }
    link = typeof given === 'string' ? given : yield* callWithTimeout(given);
    const { data: razorpayOrderId } = yield* callWithTimeout(() =>
      RazorpayUtils.getRazorpayOrderIdFromPaymentLink(link),
    );
    const { data: payer } = yield* callWithTimeout(() => RazorpayUtils.getPaymentDetails(link));
    if (isUpgradeDemanded()) throw new Error('An upgrade comes first');
    const result = yield* call(RazorpayUtils.openRazorpayModal, {
      razorpayOrderId,
      isStillThere,
      email: payer.travellerEmail,
      contact: payer.travellerContact,
      firstName: payer.travellerFirstName,
      lastName: payer.travellerLastName,
    });
    showPaymentResult(result.status);
    return result;
  } catch (error) {
    if (link && isUpgradeDemanded()) yield* call(holdLink, link);
    else showNotPaid(error);
    // The booking may have been paid or cancelled elsewhere. Without an answer, loading it would fail
    // too, and hide what the guest was just told.
    if (!(error instanceof ServerError)) yield* put(bookingChanged());
    return undefined;
  } finally {
    yield* put(hideFullScreenLoader());
  }
});
