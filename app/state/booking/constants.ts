import { BOOKING } from '#/lib/texts/literals/booking';
import { Color } from '#/lib/theme/color';

export { BOOKING as CONSTANTS };

export enum BookingListTab {
  CURRENT = 'current',
  PAST = 'past',
}

/** What the sheet of a booking shows. */
export enum ModalType {
  ASK_TO_CANCEL = 'ASK_TO_CANCEL',
  BOOKING_CANCELLED = 'BOOKING_CANCELLED',
  CANCELLATION_POLICY = 'CANCELLATION_POLICY',
  CANCEL_REASON_SECTION = 'CANCEL_REASON_SECTION',
}

/** The app writes these fields into a cancelled booking until the server's own record arrives. */
export const cancelled = {
  guestStatus: 3,
  labelText: BOOKING.CANCELLED,
  labelSubText: '',
  labelColor: Color.GREY_7C,
  isCancellable: false,
  cancelDisplayMsg: '',
};

/**
 * The last entry, after the reasons from the server. With this entry the guest can type another
 * reason.
 */
export const OtherCancellationReason = { name: BOOKING.ALLOW_OTHER_REASON, value: 'Other' };
