import { CONSTANTS } from '#/state/booking/constants';
import { type BookingDetail } from '#/state/booking/types';

export interface PriceRow {
  label: string;
  price?: number;
  /** The usual price, if the guest pays less. */
  strikePrice?: number;
  isDiscount?: boolean;
  isPay?: boolean;
  isSave?: boolean;
}

/** The rows that explain the price of a booking. */
export function getPriceRows(booking: BookingDetail): PriceRow[] {
  const { amountPaid: paid = 0, amountToBePaid: due = 0, discount, rackRatePrice } = booking;
  // Round the total, because JavaScript adds decimal numbers inexactly.
  const total = Number((paid + due).toFixed(2));
  const isTotalKnown = paid > 0 || booking.amountToBePaid !== undefined;
  const hasBreakfast = booking.mealPlan === 'CP';
  const isCheaper = isMore(rackRatePrice, booking.markupSubTotal);
  const restLabel = paid > 0 ? CONSTANTS.TOTAL_AMOUNT_PAID : CONSTANTS.TOTAL_PAYABLE_AMOUNT;

  const rows: [isShown: boolean, row: PriceRow][] = [
    [
      true,
      {
        label: hasBreakfast ? CONSTANTS.PROMO_RATE_WITH_BREAKFAST : CONSTANTS.PROMO_RATE,
        price: booking.markupSubTotal,
        strikePrice: isCheaper ? rackRatePrice : undefined,
      },
    ],
    [!!discount, { label: CONSTANTS.COUPON_DISCOUNT, price: discount, isDiscount: true }],
    [!!discount, { label: CONSTANTS.DISCOUNTED_PRICE, price: booking.markupDiscountedPrice }],
    [
      !!booking.redeemedPoints,
      { label: CONSTANTS.REDEEMED_CREDITS, price: booking.redeemedPoints, isDiscount: true },
    ],
    [isMore(booking.markupFees), { label: CONSTANTS.SERVICE_FEES, price: booking.markupFees }],
    [true, { label: CONSTANTS.TAX, price: booking.tax }],
    [
      !!booking.giftVoucherAmount,
      { label: CONSTANTS.GIFT_VOUCHER, price: booking.giftVoucherAmount, isDiscount: true },
    ],
    [
      isMore(booking.waivedAmount),
      { label: CONSTANTS.WAIVER, price: booking.waivedAmount, isDiscount: true },
    ],
    [
      isTotalKnown,
      {
        label: paid > 0 && due > 0 ? CONSTANTS.TOTAL_AMOUNT : restLabel,
        price: total,
        isPay: true,
      },
    ],
    [!!paid && paid !== total, { label: CONSTANTS.AMOUNT_PAID, price: paid, isDiscount: true }],
    [true, { label: CONSTANTS.YOUR_TOTAL_SAVINGS, price: booking.totalSaving, isSave: true }],
  ];
  return rows.flatMap(([isShown, row]) => (isShown && row.price !== undefined ? [row] : []));
}

const isMore = (amount = 0, than = 0) => amount > than;
