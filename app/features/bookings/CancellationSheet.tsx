import { type Ref, useCallback, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { ModalSheet, type SheetHandle } from '#/core/components';
import { ModalType } from '#/state/booking/constants';
import { selectBookingCancelSuccess } from '#/state/booking/selectors';
import { callCancelBooking, closeCancellation } from '#/state/booking/slice';
import { type BookingDetail } from '#/state/booking/types';
import { useAppDispatch, useAppStore } from '#/state/store/hooks';
import { BookingCancelled } from './components/BookingCancelled';
import { CancelBooking } from './components/CancelBooking';
import { CancellationPolicy } from './components/CancellationPolicy';
import { CancelReasonSection } from './components/CancelReasonSection';
import { useLeave } from './components/PictureBand';

export interface CancellationSheetHandle {
  open: (content: ModalType) => void;
}

interface CancellationSheetProps {
  ref: Ref<CancellationSheetHandle>;
  booking: BookingDetail;
}

/** Leads the guest through a cancellation, from the first question to the success message. */
export function CancellationSheet({ ref, booking }: CancellationSheetProps) {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const leave = useLeave();
  const sheet = useRef<SheetHandle>(null);
  const [content, setContent] = useState(ModalType.BOOKING_CANCELLED);

  const closeModal = () => sheet.current?.dismiss();
  const open = useCallback((next: ModalType) => {
    setContent(next);
    sheet.current?.present();
  }, []);
  useImperativeHandle(ref, () => ({ open }), [open]);

  useEffect(() => {
    // Show the message only when the flag changes to true, because the flag may still be true from
    // another booking.
    let wasCancelled = selectBookingCancelSuccess(store.getState());
    return store.subscribe(() => {
      const isCancelled = selectBookingCancelSuccess(store.getState());
      if (isCancelled && !wasCancelled) open(ModalType.BOOKING_CANCELLED);
      wasCancelled = isCancelled;
    });
  }, [store, open]);

  function cancelBookingConfirm(cancelReason: string, cancelReasonText: string) {
    closeModal();
    dispatch(callCancelBooking({ orderNo: booking.orderNo, cancelReason, cancelReasonText }));
  }

  function closeBookingCancelSuccess() {
    closeModal();
    dispatch(closeCancellation({ orderNo: booking.orderNo }));
    leave();
  }

  const getCancelReasonSection = () => {
    switch (content) {
      case ModalType.ASK_TO_CANCEL:
        return (
          <CancelBooking
            closeModal={closeModal}
            cancelBooking={() => setContent(ModalType.CANCEL_REASON_SECTION)}
            openCancellationPolicy={() => setContent(ModalType.CANCELLATION_POLICY)}
          />
        );
      case ModalType.CANCEL_REASON_SECTION:
        return (
          <CancelReasonSection
            cancelBookingConfirm={cancelBookingConfirm}
            cancelReasons={booking.cancelReasons}
            allowOtherReason={booking.allowOtherReason}
          />
        );
      case ModalType.CANCELLATION_POLICY:
        return <CancellationPolicy policy={booking.cancellationPolices} closeModal={closeModal} />;
      case ModalType.BOOKING_CANCELLED:
        return <BookingCancelled closeModal={closeBookingCancelSuccess} />;
    }
  };

  const hasHeader = content === ModalType.CANCEL_REASON_SECTION;
  return (
    <ModalSheet ref={sheet} style={hasHeader && styles.withHeader}>
      {getCancelReasonSection()}
    </ModalSheet>
  );
}

const styles = StyleSheet.create({ withHeader: { paddingTop: 0 } });
