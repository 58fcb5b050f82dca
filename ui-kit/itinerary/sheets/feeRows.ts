import { Strings } from '../../strings/corporate';
import { formattedPrice } from '../../utils/money';

/** Rupees, as a number or a text of one. */
export type Amount = number | string | null;

interface Charges {
  amount?: Amount;
  convFeeWithGst?: Amount;
}

export interface PriceBreakup {
  flightBreakup?: {
    flightCharges?: Amount;
    flightCharge?: { count?: number | null; pricePerPax?: Amount; price?: Amount } | null;
    seatCharges?: Amount;
    mealCharges?: Amount;
    baggageCharges?: Amount;
    seat?: { seatCount?: Amount; seatCharges?: Amount } | null;
    meal?: { mealCount?: Amount; mealCharges?: Amount } | null;
    baggage?: { baggageCount?: Amount; baggageCharges?: Amount } | null;
    convFeeWithGst?: Amount;
  } | null;
  hotelBreakup?: {
    hotelCharges?: Amount;
    convFee?: Amount;
    gst?: Amount;
    extraCharges?: {
      title?: string | null;
      totalAmount?: Amount;
      charges?: { description?: string | null; amount?: Amount }[] | null;
      surcharge_Info?: string | null;
    } | null;
  } | null;
  busBreakup?: {
    seater?: { count?: Amount; charges?: Amount } | null;
    sleeper?: { count?: Amount; charges?: Amount } | null;
    busCharges?: Amount;
    convFeeWithGst?: Amount;
  } | null;
  hotelCancellationCharges?: Charges | null;
  hotelModificationCharges?: Charges | null;
  flightCancellationCharges?: Charges | null;
  flightModificationCharges?: Charges | null;
  busCancellationCharges?: Charges | null;
  grandTotal?: Amount;
  exclConvFeeMsg?: boolean | null;
  paidAmount?: Amount;
}

export interface FeeRow {
  title: string;
  subtitle?: string;
  /** Ready to be shown. */
  amount?: Amount;
}

const texts = Strings.priceBreakup;

/** Nothing to pay is no row for most charges. */
export const isGiven = (amount?: Amount) => Boolean(amount);

/** For charges that also tell that they are free, in a word or as nothing to pay. */
const isKeyValid = (amount?: Amount) => amount != null && !(Number(amount) < 0);

/** To the whole rupee above, or to the last paisa. */
export const inRupees = (amount?: Amount, isExact = false) =>
  amount === undefined
    ? undefined
    : isExact
      ? formattedPrice(amount, 2, false)
      : formattedPrice(amount);

/** A row, if its condition holds. */
const row = (condition: boolean, title: string, amount?: Amount, more: Partial<FeeRow> = {}) =>
  condition ? [{ title, amount: inRupees(amount), ...more }] : [];

const times = (count?: Amount) => ({ subtitle: `X ${count}` });

/** Needs both numbers to make sense. */
const perPerson = (fare?: { count?: number | null; pricePerPax?: Amount } | null) =>
  fare?.count == null || fare.pricePerPax == null
    ? {}
    : { subtitle: `(${fare.count} X ${inRupees(fare.pricePerPax)})` };

const charges = (
  title: string,
  given?: Charges | null,
  isShown = isGiven,
  more?: Partial<FeeRow>,
) =>
  given && isShown(given.amount)
    ? [
        ...row(true, title, given.amount, more),
        ...row(true, texts.convenienceFee, given.convFeeWithGst),
      ]
    : [];

/** The rows of each section, in order. A section without rows is not drawn. */
export function getFeeSections(data: PriceBreakup): FeeRow[][] {
  const { flightBreakup: flight, busBreakup: bus } = data;
  const { hotelBreakup: hotel } = data;
  return [
    flight
      ? [
          ...row(isGiven(flight.flightCharges), texts.flightCharges, flight.flightCharges),
          ...row(
            Boolean(flight.flightCharge),
            texts.flightCharges,
            flight.flightCharge?.price,
            perPerson(flight.flightCharge),
          ),
          ...row(isKeyValid(flight.seatCharges), texts.seats, flight.seatCharges),
          ...row(isKeyValid(flight.mealCharges), texts.meals, flight.mealCharges),
          ...row(isKeyValid(flight.baggageCharges), texts.baggage, flight.baggageCharges),
          ...row(
            isGiven(flight.seat?.seatCount),
            texts.seats,
            flight.seat?.seatCharges,
            times(flight.seat?.seatCount),
          ),
          ...row(
            isGiven(flight.meal?.mealCount),
            texts.meals,
            flight.meal?.mealCharges,
            times(flight.meal?.mealCount),
          ),
          ...row(
            isGiven(flight.baggage?.baggageCount),
            texts.baggage,
            flight.baggage?.baggageCharges,
            times(flight.baggage?.baggageCount),
          ),
          ...row(isGiven(flight.convFeeWithGst), texts.convenienceFee, flight.convFeeWithGst),
        ]
      : [],
    hotel
      ? [
          ...row(true, texts.hotelCharges, hotel.hotelCharges),
          ...row(true, texts.convenienceFee, hotel.convFee),
          ...row(true, texts.gst, hotel.gst),
        ]
      : [],
    bus
      ? [
          ...row(isGiven(bus.seater?.count), texts.seater, undefined, {
            ...times(bus.seater?.count),
            amount: inRupees(bus.seater?.charges, true),
          }),
          ...row(isGiven(bus.sleeper?.count), texts.sleeper, undefined, {
            ...times(bus.sleeper?.count),
            amount: inRupees(bus.sleeper?.charges, true),
          }),
          ...row(isKeyValid(bus.busCharges), texts.busCharges, bus.busCharges),
          ...row(isKeyValid(bus.convFeeWithGst), texts.convenienceFee, bus.convFeeWithGst),
        ]
      : [],
    charges(texts.hotelCancellationCharges, data.hotelCancellationCharges),
    charges(texts.hotelModificationCharges, data.hotelModificationCharges, isGiven, {
      subtitle: texts.included,
    }),
    charges(texts.flightCancellationCharges, data.flightCancellationCharges),
    // A free change of a flight is worth telling.
    charges(texts.flightModificationCharges, data.flightModificationCharges, isKeyValid),
    charges(texts.busCancellationCharges, data.busCancellationCharges),
  ];
}
