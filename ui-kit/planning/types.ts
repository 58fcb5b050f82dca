import { type FieldsOfHost, type Flags, type Numbers, type Texts } from '../itinerary/types';

/** A flight that can be chosen. Its texts are already formatted. */
export interface FlightOption
  extends
    Texts<
      | 'airlineTailIcon'
      | 'airlineIcon'
      | 'airlineName'
      | 'airline'
      | 'airlineCode'
      | 'flightNumber'
      | 'sourceAirportCode'
      | 'destinationAirportCode'
      | 'departureTime'
      | 'arrivalTime'
      | 'flightDuration'
      | 'stops'
      | 'stop'
      | 'price'
    >,
    Numbers<'arrivalDepartureDayDifference'>,
    Flags<'isOutOfPolicy'>,
    Preference {}

/** The rank that the traveller gives an option among the others. */
export interface Preference {
  preference?: number | null;
  /** True if the rank can no longer be changed. */
  disablePref?: boolean | null;
}

type FlightStop = Texts<'time' | 'date'> & {
  airport?: Texts<'airportCode' | 'airportName' | 'countryName' | 'terminal'> | null;
};

/** One flight between two airports, and the waiting time before it. */
export interface FlightSegment extends Texts<'layover' | 'duration'> {
  source?: FlightStop | null;
  destination?: FlightStop | null;
}

export interface HotelOption
  extends
    Texts<
      | 'rateLabel'
      | 'preferenceText'
      | 'hotelName'
      | 'hotelAddress'
      | 'landmarkDistance'
      | 'reviewsCount'
      | 'mealTypeText'
      | 'cancellationText'
      | 'cost'
      | 'googleMapUrl'
    >,
    Numbers<'starRating' | 'colleaguesCount'>,
    Flags<'isSoldOut' | 'isOutOfPolicy' | 'gstIncluded'>,
    Preference {
  id?: string | number | null;
  hotelImages?: string[] | null;
  /** Set by the card when all pictures are preloaded. */
  preloadComplete?: boolean | null;
  ratingScore?: number | string | null;
  colleaguesRatingAvg?: number | string | null;
}

export interface BusOption
  extends
    Texts<'busOperator' | 'busType' | 'departureTime' | 'arrivalTime' | 'duration' | 'price'>,
    Numbers<'arrivalDepartureDayDifference'>,
    Flags<'isNextDay' | 'isPrevDay' | 'isOutOfPolicy'> {
  seatsLeft?: string | number | null;
}

export type BusStopOption = Texts<'busTime' | 'busDate' | 'name' | 'address'>;

export interface MealOption extends Texts<'mealDescription' | 'description'>, Numbers<'price'> {
  /** "FREE" or "PAID". */
  mealType?: string | null;
}

/**
 * Position and texts of a seat's tooltip. The app stores this record and can show the tooltip again
 * later.
 */
export interface FlightSeatToolTip {
  /** Left edge and width of the seat, in a map that is `totalWidth` wide. */
  x: number;
  seatWidth: number;
  totalWidth: number;
  y: number;
  seatPrice: string | number;
  seatCode: string;
  seatType?: string;
}

export interface BusSeatToolTip {
  /** Position and size of the seat, in a deck that is `totalWidth` wide. */
  x: number;
  y: number;
  seatWidth: number;
  seatHeight: number;
  totalWidth: number;
  name: string;
  seatPrice: number;
  width: number;
  height: number;
  /** Reason why the passenger cannot take the seat. */
  msg?: string;
}

/** A passenger whose seat, meals or baggage are being chosen. */
export interface SelectablePassenger
  extends
    Texts<'fullName' | 'info' | 'infoText' | 'placeholder' | 'price'>,
    Flags<'isSelected' | 'isOutOfPolicy'> {
  passengerId: string;
  /** "M" or "F". */
  gender?: string | null;
  /** Seats on the flights of the journey, in order. */
  seatDetails?: ({ seatInfo?: { toolTip?: FlightSeatToolTip | null } | null } | null)[] | null;
  /** Seat in a bus. */
  seatInfo?: { toolTip?: BusSeatToolTip | null } | null;
}

/** The passengers who have a seat. Each key is the code or the name of the seat. */
export type SeatHolders = Record<string, Texts<'fullName'> | null | undefined>;

export interface FilterOption
  extends
    Texts<'id' | 'name' | 'icon' | 'tailIcon' | 'displayRange'>,
    Flags<'selected'>,
    FieldsOfHost {}

export interface PriceRangeData extends FieldsOfHost {
  minLimit: number;
  /** If the user chooses this price, the filter shows "+" after it: it means "or more". */
  maxLimit: number;
  granularity: number;
  minValue: number;
  maxValue: number;
}
