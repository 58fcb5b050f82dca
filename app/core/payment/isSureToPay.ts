import { showAlert } from '@tarvilo/base';
import { PAYMENT } from '#/lib/texts/literals/payment';
import { store } from '#/state/store/storeRef';

/**
 * Asks whoever may have paid or booked already. Their yes doesn't settle the matter: they may still turn
 * back, and would then read no more than that the second payment has failed.
 */
export async function isSureToPay() {
  const { paymentNotice } = store.getState().appReducer;
  if (!paymentNotice) return true;
  return new Promise<boolean>((answer) => {
    showAlert(paymentNotice, PAYMENT.GO_ON_ANYWAY, [
      { text: PAYMENT.NOT_NOW, style: 'cancel', onPress: () => answer(false) },
      { text: PAYMENT.GO_ON, onPress: () => answer(true) },
    ]);
  });
}
