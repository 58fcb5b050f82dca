import { ServerError, Toast } from '@tarvilo/base';
import { call, put, type SagaGenerator } from 'typed-redux-saga';
import { PAYMENT } from '#/lib/texts/literals/payment';
import { hideFullScreenLoader, showFullScreenLoader } from '#/state/app/slice';
import { bookingChanged } from '#/state/booking/slice';
import { isUpgradeDemanded } from '../navigation/NavigationService';
import { neverCut } from '../sagas';
import { answerOf } from './answerOf';
import { holdLink } from './heldLink';
import { isSureToPay } from './isSureToPay';
import { RazorpayUtils } from './RazorpayUtils';
import { rememberPress } from './rememberPress';
import { showNotPaid, showPaymentResult } from './tellResult';
import { type PaymentResult } from './types';

/**
 * Pays an open payment link of a booking, or the one that is found by a call, under the full-screen
 * loader, and tells the guest how it ended. Gives nothing when the payment could not begin.
 */
export const payLink = neverCut(function* (
  given: string | (() => Promise<string>),
): SagaGenerator<PaymentResult | undefined> {
  const isStillThere = rememberPress();
  if (!(yield* call(isSureToPay))) return undefined;
  yield* put(showFullScreenLoader({ isPaying: true }));
  let link = '';
  try {
    if (!(yield* call(RazorpayUtils.fetchCheckout))) {
      // A new release may have taken it away, and then no second press would help.
      Toast.show(PAYMENT.NO_GATEWAY, true);
      return undefined;
    }
    link = typeof given === 'string' ? given : yield* answerOf(given);
    const { data: razorpayOrderId } = yield* answerOf(() =>
      RazorpayUtils.getRazorpayOrderIdFromPaymentLink(link),
    );
    const { data: payer } = yield* answerOf(() => RazorpayUtils.getPaymentDetails(link));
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
