import { type ComponentProps } from 'react';
import { type PriceBreakupSheet } from '../../../itinerary/sheets/PriceBreakupSheet';

const charges = { amount: 1200, convFeeWithGst: 100 };

export const priceBreakupSheetProps: ComponentProps<typeof PriceBreakupSheet> = {
  data: {
    flightBreakup: { flightCharges: 1200, seatCharges: 100, convFeeWithGst: 100 },
    hotelBreakup: {
      hotelCharges: 1200,
      convFee: 100,
      gst: 18,
      extraCharges: {
        totalAmount: 1200,
        charges: [
          { description: 'Transfer from the airport', amount: '800' },
          { description: 'Transfer to the station', amount: '400' },
        ],
      },
    },
    busBreakup: {
      busCharges: 1200,
      sleeper: { count: 2, charges: 200 },
      seater: { count: 4, charges: 800 },
      convFeeWithGst: 100,
    },
    hotelCancellationCharges: charges,
    hotelModificationCharges: charges,
    flightCancellationCharges: charges,
    flightModificationCharges: charges,
    busCancellationCharges: charges,
    grandTotal: 2636,
    exclConvFeeMsg: true,
    paidAmount: 1200,
  },
};
