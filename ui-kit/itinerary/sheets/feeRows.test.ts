/*
 * Checks which fee rows a price breakup gives, in which order and with which formatted amounts.
 */
import { getFeeSections, type PriceBreakup } from './feeRows';

/**
 * Flattening drops the borders between sections, so the cases don't check them. Undefined parts
 * are removed too: a row without an amount is just `['GST']`, while a null amount gives "₹0".
 */
const rowsOf = (data: PriceBreakup) =>
  getFeeSections(data)
    .flat()
    .map(({ title, subtitle, amount }) =>
      [title, subtitle, amount].filter((text) => text !== undefined),
    );

// Each case pairs the data with its expected rows. 1234.5 becomes "₹1,235" because flight charges
// round up to whole rupees, but 999.99 for a bus seat keeps its paise.
test.each<[PriceBreakup, unknown[][]]>([
  [{}, []],
  [{ flightBreakup: { flightCharge: null }, hotelCancellationCharges: null }, []],
  [
    { flightBreakup: { seatCharges: 0, seat: { seatCount: 0 }, convFeeWithGst: 0 } },
    [['Seats', '₹0']],
  ],
  [
    {
      flightBreakup: {
        flightCharges: 1234.5,
        flightCharge: { count: 2, pricePerPax: 600, price: 1200 },
      },
    },
    [
      ['Flight charges', '₹1,235'],
      ['Flight charges', '(2 X ₹600)', '₹1,200'],
    ],
  ],
  [
    { hotelBreakup: { hotelCharges: 123456, convFee: null } },
    [['Hotel charges', '₹1,23,456'], ['Convenience fee', '₹0'], ['GST']],
  ],
  [
    { busBreakup: { seater: { count: 1, charges: 999.99 }, convFeeWithGst: 0 } },
    [
      ['Seater', 'X 1', '₹999.99'],
      ['Convenience fee', '₹0'],
    ],
  ],
  [{ flightBreakup: { seatCharges: 'Free', mealCharges: -1 } }, [['Seats', 'Free']]],
  // Free modifications are shown for flights only.
  [
    { flightModificationCharges: { amount: 0 }, hotelModificationCharges: { amount: 0 } },
    [['Flight modification', '₹0'], ['Convenience fee']],
  ],
])('%j', (data, expected) => expect(rowsOf(data)).toEqual(expected));
