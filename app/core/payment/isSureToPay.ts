import { showAlert } from '@tarvilo/base';
import { setPaymentNotice } from '#/state/app/slice';
import { store } from '#/state/store/storeRef';
import { PAYMENT } from '#/lib/texts/literals/payment';

/** Asks whoever may have paid or booked already. Their yes settles the matter. */
export async function isSureToPay() {
  const { paymentNotice } = store.getState().appReducer;
  if (!paymentNotice) return true;
  const isSure = await new Promise<boolean>((answer) => {
    showAlert(paymentNotice, PAYMENT.GO_ON_ANYWAY, [
      { text: PAYMENT.NOT_NOW, style: 'cancel', onPress: () => answer(false) },
      { text: PAYMENT.GO_ON, onPress: () => answer(true) },
    ]);
  });
  if (isSure) store.dispatch(setPaymentNotice());
  return isSure;
}
