import { type FieldsOfHost, type Flags, type Numbers, type Texts } from '../itinerary/types';

/** A flight that can be chosen, with its texts ready to be shown. */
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

/** The place that the traveller gives an option among the others. */
export interface Preference {
  preference?: number | null;
  /** The place can't be changed any more. */
  disablePref?: boolean | null;
}

type FlightStop = Texts<'time' | 'date'> & {
  airport?: Texts<'airportCode' | 'airportName' | 'countryName' | 'terminal'> | null;
};

/** One flight between two airports, and the wait before it. */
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
  /** Set by the card once all pictures are fetched. */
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

/** Where a seat's holder is told, and what the host keeps to have it told again. */
export interface FlightSeatToolTip {
  /** Left edge and width of the seat, within a map as wide as `totalWidth`. */
  x: number;
  seatWidth: number;
  totalWidth: number;
  y: number;
  seatPrice: string | number;
  seatCode: string;
  seatType?: string;
}

export interface BusSeatToolTip {
  /** Place and size of the seat, within a deck as wide as `totalWidth`. */
  x: number;
  y: number;
  seatWidth: number;
  seatHeight: number;
  totalWidth: number;
  name: string;
  seatPrice: number;
  width: number;
  height: number;
  /** Says why the passenger can't have the seat. */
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
  /** Of each flight of the journey, in order. */
  seatDetails?: ({ seatInfo?: { toolTip?: FlightSeatToolTip | null } | null } | null)[] | null;
  /** In a bus. */
  seatInfo?: { toolTip?: BusSeatToolTip | null } | null;
}

/** Who holds which seat, by its code or name. */
export type SeatHolders = Record<string, Texts<'fullName'> | null | undefined>;

/** A value that a filter can ask for. */
export interface FilterOption
  extends
    Texts<'id' | 'name' | 'icon' | 'tailIcon' | 'displayRange'>,
    Flags<'selected'>,
    FieldsOfHost {}

export interface PriceRangeData extends FieldsOfHost {
  minLimit: number;
  maxLimit: number;
  granularity: number;
  minValue: number;
  maxValue: number;
}
