import { Toast } from '@tarvilo/base';
import { useEffect, useRef, useState } from 'react';
import { PdpPaymentModeClicked } from '#/core/analytics/bookingEvents';
import { type SheetHandle } from '#/core/components';
import { PaymentModeType } from '#/state/property/constants';
import { selectPaymentState } from '#/state/property/selectors';
import { initPayment, pushCheckoutAnalytics, updateUiState } from '#/state/property/slice';
import { type PaymentMode } from '#/state/property/types';
import { useAppSelector, useAppStore } from '#/state/store/hooks';
import { findMissingDetails } from './missingDetails';
import { canStartPayment, selectIsOwnPhone } from './selectors';
import { moveStayOn } from './stayOfToday';

const PULSE = 100;

/**
 * The sheet needs this time to close. Before that, no field of the page below can get the focus.
 */
const SHEET_CLOSING_MS = 100;

/**
 * Handles a press on a way to pay: opens a comparison, asks for a password, or starts the payment.
 */
export function usePaymentChoice(modes: PaymentMode[], handleScrollToTraveller: () => void) {
  const store = useAppStore();
  const sheet = useRef<SheetHandle>(null);
  const isSheetOpen = useRef(false);
  const afterClosing = useRef<() => void>(undefined);
  const nextStep = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [chosen, setChosen] = useState<PaymentMode>();
  const [asksForPassword, setAsksForPassword] = useState(false);
  const [isPulsing, setIsPulsing] = useState(false);

  // `modes` changes with each new price. If the new list does not contain the way to pay that the
  // sheet shows, close the sheet.
  const selected = modes.find(({ id, type }) => id === chosen?.id && type === chosen.type);
  const other = modes.find((mode) => mode !== selected);
  const isOutdated = chosen !== undefined && !selected;
  const isOver = useAppSelector((state) => !!selectPaymentState(state).isOver);
  useEffect(() => {
    if (isOutdated || isOver) sheet.current?.dismiss();
  }, [isOutdated, isOver]);

  // Cancel the next step when the guest leaves the page. Otherwise the app would ask them to pay on
  // the next page.
  useEffect(() => () => clearTimeout(nextStep.current), []);

  useEffect(() => {
    if (!isPulsing) return undefined;
    const timer = setTimeout(() => setIsPulsing(false), PULSE);
    return () => clearTimeout(timer);
  }, [isPulsing]);

  /**
   * Returns false if the guest cannot pay yet. If the first night of the stay is over, `moveStayOn`
   * has to load a new price first.
   */
  const isReady = () => canStartPayment(store.getState()) && !moveStayOn(store);

  function openSheet(mode: PaymentMode) {
    // Clear the result of an earlier payment, which would close the sheet at once.
    store.dispatch(updateUiState({ otpError: '', payment: {} }));
    setChosen(mode);
    isSheetOpen.current = true;
    sheet.current?.present();
  }

  /**
   * Closes the sheet before `next` runs, because `next` may open the sheet again or focus a field
   * of the page below.
   */
  function withoutSheet(next: () => void) {
    if (!isSheetOpen.current) {
      next();
      return;
    }
    afterClosing.current = next;
    sheet.current?.dismiss();
  }

  function press(mode: PaymentMode, isConfirmed = false) {
    if (!isReady()) return;
    if (!mode.enable) {
      track(mode);
      setIsPulsing(true);
      return;
    }
    if (modes.length > 1 && mode.confirmPaymentMode && !isConfirmed) {
      openSheet(mode);
      return;
    }
    track(mode);
    if (areDetailsMissing(mode)) {
      withoutSheet(handleScrollToTraveller);
      return;
    }
    const isFree = mode.amount !== undefined && mode.amount < 1;
    const isPayAtHotel = mode.mode === PaymentModeType.PAY_AT_HOTEL || isFree;
    if (isPayAtHotel && !selectIsOwnPhone(store.getState())) {
      setAsksForPassword(true);
      openSheet(mode);
    }
    start(mode, isPayAtHotel);
  }

  function areDetailsMissing({ mode }: PaymentMode) {
    const message = findMissingDetails(store.getState().travellerDetailsReducer);
    store.dispatch(pushCheckoutAnalytics(mode, !!message));
    if (!message) return false;
    Toast.show(message, true);
    return true;
  }

  function start({ id, type }: PaymentMode, isPayAtHotel: boolean, otp?: string) {
    const payment = { isPayAtHotel, paymentModeType: type, paymentModeId: id };
    store.dispatch(initPayment(otp ? { ...payment, otp } : payment));
  }

  /** Books with the password, or requests another password if there is none. */
  function confirm(otp?: string) {
    if (selected && isReady()) start(selected, true, otp);
  }

  function onDismiss() {
    setChosen(undefined);
    setAsksForPassword(false);
    isSheetOpen.current = false;
    if (afterClosing.current) nextStep.current = setTimeout(afterClosing.current, SHEET_CLOSING_MS);
    afterClosing.current = undefined;
  }

  return {
    sheet,
    selected,
    other,
    asksForPassword: asksForPassword && selected !== undefined,
    isPulsing,
    press,
    confirm,
    onDismiss,
    takeSelected: () => selected && press(selected, true),
    takeOther: () => withoutSheet(() => other && press(other, true)),
  };
}

function track({ enable, mode, name }: PaymentMode) {
  PdpPaymentModeClicked({ action: `${mode} Clicked`, label: name, enable });
}
