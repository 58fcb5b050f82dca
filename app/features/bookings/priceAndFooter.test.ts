import { type BookingDetail } from '#/state/booking/types';
import { getFooterButtonText } from './footerButton';
import { getPriceRows } from './priceRows';

const price = { markupSubTotal: 2000, tax: 240, totalSaving: 500 };

/** Returns one text for each price row, with everything that the guest reads in this row. */
const rowsOf = (booking: Partial<BookingDetail>) =>
  getPriceRows({ orderNo: 'T1', ...price, ...booking }).map(
    ({ label, price: amount, strikePrice, isDiscount }) =>
      [label, strikePrice && `(${strikePrice})`, `${isDiscount ? '-' : ''}${amount}`]
        .filter(Boolean)
        .join(' '),
  );

test.each<[string, Partial<BookingDetail>, string[]]>([
  [
    'only the rate',
    { amountToBePaid: 2240 },
    ['Promo rate 2000', 'Tax 240', 'Total payable amount 2240', 'Your total savings 500'],
  ],
  [
    'everything',
    {
      mealPlan: 'CP',
      rackRatePrice: 4000,
      discount: 200,
      markupDiscountedPrice: 1800,
      redeemedPoints: 100,
      markupFees: 75,
      giftVoucherAmount: 300,
      waivedAmount: 50,
      amountPaid: 500,
      amountToBePaid: 700.5,
    },
    [
      'Promo rate (with breakfast) (4000) 2000',
      'Coupon discount -200',
      'Discounted price 1800',
      'Redeemed credits -100',
      'Service fees 75',
      'Tax 240',
      'Gift voucher -300',
      'Waiver -50',
      'Total amount 1200.5',
      'Amount paid -500',
      'Your total savings 500',
    ],
  ],
  [
    'paid, without a higher usual price',
    { rackRatePrice: 2000, amountPaid: 500, amountToBePaid: 0 },
    ['Promo rate 2000', 'Tax 240', 'Total amount paid 500', 'Your total savings 500'],
  ],
  [
    'no total if the amount due is unknown',
    { tax: undefined },
    ['Promo rate 2000', 'Your total savings 500'],
  ],
])('the price of a booking: %s', (_, booking, rows) => {
  expect(rowsOf(booking)).toEqual(rows);
});

const due = (amount: number) => ({ paymentLinks: [{ link: 'a', amount }] }) as BookingDetail;
const closed = { hotelStatus: 0, hotelLat: 26.9, hotelLong: 75.7 };
const inTown = { hotelCityUrl: 'hotels-in-goa' };

test.each<[Partial<BookingDetail>, string, string]>([
  [{ ...due(1499.2), bookingType: 0 }, 'Pay to confirm  |  ₹1,500', 'pay'],
  [{ ...due(700), guestStatus: 1, bookingType: 1 }, 'Proceed to pay  |  ₹700', 'pay'],
  [{ ...due(0), guestStatus: 0 }, 'Done', 'leave'],
  [{ ...closed, guestStatus: 4 }, 'Done', 'leave'],
  [{ ...due(700), guestStatus: 2, hotelStatus: 1 }, 'Book again', 'bookAgain'],
  [{ ...closed, ...inTown, hotelLat: 0, guestStatus: 3 }, 'Search hotels', 'searchHotels'],
  [{ ...closed, ...inTown, guestStatus: 5 }, 'Search hotels nearby', 'searchNearby'],
  [{ ...closed, guestStatus: 5 }, 'Done', 'leave'],
])('%j offers "%s"', (booking, label, action) => {
  const locale = jest.spyOn(Number.prototype, 'toLocaleString');
  locale.mockImplementation(function (this: number) {
    return new Intl.NumberFormat('en-IN').format(this);
  });
  expect(getFooterButtonText({ orderNo: 'T1', ...booking })).toEqual({ label, action });
  locale.mockRestore();
});
