/** An open payment link of a booking. */
export interface PaymentLink {
  link: string;
  amount: number;
  remainingAmount: number;
  linkType: string;
}

/** A booking. A list holds fewer of its fields than the booking's own page. Amounts are rupees. */
export interface BookingDetail {
  orderNo: string;
  hotelName?: string;
  hotelAddress?: string;
  hotelImage?: string;
  /** "hotels-in-<city>/<hotel>.html" */
  hotelUrl?: string;
  hotelCityUrl?: string;
  hotelLat?: number;
  hotelLong?: number;
  map?: string;
  hotelStatus?: number;
  guestStatus?: number;
  bookingType?: number | string;
  labelText?: string;
  labelSubText?: string;
  labelColor?: string;
  checkInDate?: string;
  checkOutDate?: string;
  checkInTime?: string;
  checkOutTime?: string;
  nights?: number | string;
  rooms?: number;
  /** The guests of each room. */
  occupancy?: (number | string)[];
  ratePlanSummary?: { text: string }[];
  mealPlan?: string;
  markupSubTotal?: number;
  rackRatePrice?: number;
  discount?: number;
  markupDiscountedPrice?: number;
  redeemedPoints?: number;
  markupFees?: number;
  tax?: number;
  giftVoucherAmount?: number;
  waivedAmount?: number;
  amountPaid?: number | string;
  amountToBePaid?: number | string;
  totalSaving?: number;
  totalAmount?: number;
  guestDetails?: unknown[];
  points_to_credit?: { message?: string };
  cancelPolicyMsg?: string;
  cancelDisplayMsg?: string;
  cancellationPolices?: { title: string; description: string[]; noShowPolicy: string };
  isCancellable?: boolean;
  cancelReasons?: string[];
  allowOtherReason?: boolean;
  paymentLinks?: PaymentLink[];
}
