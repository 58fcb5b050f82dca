import { Utils } from '#/core/constants';
import { CONSTANTS } from '#/state/booking/constants';
import { type BookingDetail } from '#/state/booking/types';

export interface PriceRow {
  label: string;
  price?: number | string;
  /** The usual price, where the guest pays less. */
  strikePrice?: number;
  isDiscount?: boolean;
  isPay?: boolean;
  isSave?: boolean;
}

const amountOf = Utils.checkAndConvertToFloat;

/** What the price of a booking is made of. */
export function getPriceRows(booking: BookingDetail): PriceRow[] {
  const { amountPaid, discount, markupSubTotal, rackRatePrice } = booking;
  const [paid, due] = [amountOf(amountPaid), amountOf(booking.amountToBePaid)];
  // Parts of a rupee do not add up exactly.
  const total = Number((paid + due).toFixed(2));
  const hasBreakfast = booking.mealPlan === 'CP';
  const isCheaper = amountOf(rackRatePrice) > amountOf(markupSubTotal);
  const restLabel = paid > 0 ? CONSTANTS.TOTAL_AMOUNT_PAID : CONSTANTS.TOTAL_PAYABLE_AMOUNT;

  const rows: [isShown: boolean, row: PriceRow][] = [
    [
      true,
      {
        label: hasBreakfast ? CONSTANTS.PROMO_RATE_WITH_BREAKFAST : CONSTANTS.PROMO_RATE,
        price: markupSubTotal,
        strikePrice: isCheaper ? rackRatePrice : undefined,
      },
    ],
    [!!amountOf(discount), { label: CONSTANTS.COUPON_DISCOUNT, price: discount, isDiscount: true }],
    [
      !!amountOf(discount),
      { label: CONSTANTS.DISCOUNTED_PRICE, price: booking.markupDiscountedPrice },
    ],
    [
      !!amountOf(booking.redeemedPoints),
      { label: CONSTANTS.REDEEMED_CREDITS, price: booking.redeemedPoints, isDiscount: true },
    ],
    [
      amountOf(booking.markupFees) > 0,
      { label: CONSTANTS.SERVICE_FEES, price: booking.markupFees },
    ],
    [true, { label: CONSTANTS.TAX, price: booking.tax }],
    [
      !!amountOf(booking.giftVoucherAmount),
      { label: CONSTANTS.GIFT_VOUCHER, price: booking.giftVoucherAmount, isDiscount: true },
    ],
    [
      amountOf(booking.waivedAmount) > 0,
      { label: CONSTANTS.WAIVER, price: booking.waivedAmount, isDiscount: true },
    ],
    [
      true,
      {
        label: paid > 0 && due > 0 ? CONSTANTS.TOTAL_AMOUNT : restLabel,
        price: total,
        isPay: true,
      },
    ],
    [
      !!paid && paid !== total,
      { label: CONSTANTS.AMOUNT_PAID, price: amountPaid, isDiscount: true },
    ],
    [true, { label: CONSTANTS.YOUR_TOTAL_SAVINGS, price: booking.totalSaving, isSave: true }],
  ];
  return rows.flatMap(([isShown, row]) => (isShown ? [row] : []));
}
