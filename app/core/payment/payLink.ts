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
 * Pays a booking's payment link under the full-screen loader, and shows the result. `given` is the
 * link or a function that requests it. Returns undefined if the payment could not start.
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
      // This message suggests a reload. After a new release the old script no longer exists, so
      // another press would not help.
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
    // The booking may have been paid or cancelled elsewhere, so make the pages load it again. Skip
    // this after a lost connection. The pages could not load either, and their error message would
    // replace this message.
    if (!(error instanceof ServerError)) yield* put(bookingChanged());
    return undefined;
  } finally {
    yield* put(hideFullScreenLoader());
  }
});
