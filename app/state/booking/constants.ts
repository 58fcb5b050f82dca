import { BOOKING } from '#/lib/texts/literals/booking';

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

/** Stands behind the reasons of the server and lets the guest type one. */
export const OtherCancellationReason = { name: BOOKING.ALLOW_OTHER_REASON, value: 'Other' };
