import { amount, asItCame, count, type Fitted, flag, maybe, optional, text } from '#/lib/api/fit';
import { type PaymentLink, paymentLink } from '#/state/booking/types';
import { type Banner } from '#/state/home/types';

/** The server's record of a new booking. Amounts are in rupees. */
export const confirmation = optional({
  checkInDate: text,
  checkOutDate: text,
  guests: count,
  rooms: count,
  nights: count,
  hotelName: text,
  hotelImage: text,
  /** URL of a map with the way to the hotel. */
  map: text,
  amountPaid: amount,
  amountToBePaid: amount,
  guestStatus: count,
  ratePlanSummary: [{ text }],
  bucketedPaymentLinks: [paymentLink],
  bannerReferral: asItCame<Banner>(),
  bannerDisruptionAlert: asItCame<Banner>(),
  bannerServiceGuaranteeProgram: asItCame<Banner>(),
});
export type BookingConfirmationDetail = Fitted<typeof confirmation>;

export const whatsAppStatus = maybe({ optInStatus: flag, optOutStatus: flag });

export interface Booking {
  bookingId: string;
  isPayAtHotel: boolean;
}

export interface BookingData extends Booking {
  /** "CONFIRMED" when the booking has loaded. */
  status?: string;
  checkInDate?: string;
  checkOutDate?: string;
  guests?: number;
  roomCount?: number;
  nightsCount?: number;
  hotelName?: string;
  hotelImage?: string;
  mapLink?: string;
  ratePlanSummary?: { text: string }[];
  /** Payment links for the amount that the guest still has to pay. */
  pendingPayment?: PaymentLink[];
  /** Banners in the order in which they are shown. */
  bannerDetails?: Pick<
    BookingConfirmationDetail,
    'bannerReferral' | 'bannerDisruptionAlert' | 'bannerServiceGuaranteeProgram'
  >;
  whatsAppStatus?: { optIn: boolean; optOut: boolean };
}
