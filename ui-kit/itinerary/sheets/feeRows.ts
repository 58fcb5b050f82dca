import { Strings } from '../../strings/corporate';
import { formattedPrice } from '../../utils/money';

/** An amount in rupees, as a number or a numeric string. */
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
  /** The amount, already formatted. */
  amount?: Amount;
}

const texts = Strings.priceBreakup;

/**
 * Returns false if the amount is missing or 0, because most charges have no row if they are free.
 */
export const isGiven = (amount?: Amount) => Boolean(amount);

/**
 * For charges that have a row even if they are free. Their amount is then 0 or a text like "Free".
 */
const isKeyValid = (amount?: Amount) => amount != null && !(Number(amount) < 0);

/** Rounds up to whole rupees, or to paise if `isExact` is true. */
export const inRupees = (amount?: Amount, isExact = false) =>
  amount === undefined
    ? undefined
    : isExact
      ? formattedPrice(amount, 2, false)
      : formattedPrice(amount);

const fee = (title: string, amount?: Amount): FeeRow => ({ title, amount: inRupees(amount) });

const counted = (title: string, count?: Amount, amount?: Amount, isExact?: boolean) =>
  isGiven(count) && { title, subtitle: `X ${count}`, amount: inRupees(amount, isExact) };

/** Returns undefined if one of the two numbers is missing. */
const perPerson = ({ count, pricePerPax }: { count?: number | null; pricePerPax?: Amount }) =>
  count == null || pricePerPax == null ? undefined : `(${count} X ${inRupees(pricePerPax)})`;

const charges = (title: string, given?: Charges | null, isShown = isGiven, subtitle?: string) =>
  given && isShown(given.amount)
    ? [{ ...fee(title, given.amount), subtitle }, fee(texts.convenienceFee, given.convFeeWithGst)]
    : [];

/** Returns the rows of each section, in order. Sections without rows are not shown. */
export function getFeeSections(data: PriceBreakup): FeeRow[][] {
  const { flightBreakup: flight, hotelBreakup: hotel, busBreakup: bus } = data;
  const sections = [
    flight
      ? [
          isGiven(flight.flightCharges) && fee(texts.flightCharges, flight.flightCharges),
          flight.flightCharge && {
            ...fee(texts.flightCharges, flight.flightCharge.price),
            subtitle: perPerson(flight.flightCharge),
          },
          isKeyValid(flight.seatCharges) && fee(texts.seats, flight.seatCharges),
          isKeyValid(flight.mealCharges) && fee(texts.meals, flight.mealCharges),
          isKeyValid(flight.baggageCharges) && fee(texts.baggage, flight.baggageCharges),
          counted(texts.seats, flight.seat?.seatCount, flight.seat?.seatCharges),
          counted(texts.meals, flight.meal?.mealCount, flight.meal?.mealCharges),
          counted(texts.baggage, flight.baggage?.baggageCount, flight.baggage?.baggageCharges),
          isGiven(flight.convFeeWithGst) && fee(texts.convenienceFee, flight.convFeeWithGst),
        ]
      : [],
    hotel
      ? [
          fee(texts.hotelCharges, hotel.hotelCharges),
          fee(texts.convenienceFee, hotel.convFee),
          fee(texts.gst, hotel.gst),
        ]
      : [],
    bus
      ? [
          counted(texts.seater, bus.seater?.count, bus.seater?.charges, true),
          counted(texts.sleeper, bus.sleeper?.count, bus.sleeper?.charges, true),
          isKeyValid(bus.busCharges) && fee(texts.busCharges, bus.busCharges),
          isKeyValid(bus.convFeeWithGst) && fee(texts.convenienceFee, bus.convFeeWithGst),
        ]
      : [],
    charges(texts.hotelCancellationCharges, data.hotelCancellationCharges),
    charges(texts.hotelModificationCharges, data.hotelModificationCharges, isGiven, texts.included),
    charges(texts.flightCancellationCharges, data.flightCancellationCharges),
    // `isKeyValid` shows this row even if the change of the flight is free.
    charges(texts.flightModificationCharges, data.flightModificationCharges, isKeyValid),
    charges(texts.busCancellationCharges, data.busCancellationCharges),
  ];
  return sections.map((rows) => rows.filter((row) => !!row));
}
