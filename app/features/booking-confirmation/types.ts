import { type PaymentLink } from '#/state/booking/types';
import { type Banner } from '#/state/home/types';

/** What the server tells of a booking right after it was made. */
export interface BookingConfirmationDetail {
  checkInDate: string;
  checkOutDate: string;
  guests: number;
  rooms: number;
  nights: number;
  hotelName: string;
  hotelImage: string;
  /** The address that shows the way to the hotel. */
  map: string;
  /** Rupees, also as texts. */
  amountPaid: number | string;
  amountToBePaid: number | string;
  ratePlanSummary: { text: string }[];
  bucketedPaymentLinks?: PaymentLink[];
  bannerReferral?: Banner;
  bannerDisruptionAlert?: Banner;
  bannerServiceGuaranteeProgram?: Banner;
}

/** The record of the server with both amounts in whole rupees. */
export interface StoredDetail extends BookingConfirmationDetail {
  paymentAmount: number;
  remainingAmount: number;
}

export interface BookingData {
  bookingId: string;
  isPayAtHotel: boolean;
  /** "CONFIRMED" once a booking is there to be shown. */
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
  /** The open links that pay what is still due. */
  pendingPayment?: PaymentLink[];
  /** In the order in which they are shown. */
  bannerDetails?: Pick<
    BookingConfirmationDetail,
    'bannerReferral' | 'bannerDisruptionAlert' | 'bannerServiceGuaranteeProgram'
  >;
  whatsAppStatus?: { optIn: boolean; optOut: boolean };
}
