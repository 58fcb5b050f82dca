import { type MEAL_TYPE } from '../enums/internal';
import { type Flags, type Numbers, type Texts } from '../itinerary/types';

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
  airport: Texts<'airportCode' | 'airportName' | 'countryName' | 'terminal'>;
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
  id?: string | number;
  hotelImages?: string[];
  /** Set by the card once all pictures are fetched. */
  preloadComplete?: boolean;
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
  mealType?: keyof typeof MEAL_TYPE | null;
}

/** A passenger whose seat, meals or baggage are being chosen. */
export interface SelectablePassenger
  extends
    Texts<'fullName' | 'info' | 'infoText' | 'placeholder' | 'price'>,
    Flags<'isSelected' | 'isOutOfPolicy'> {
  passengerId: string;
}

/** A value that a filter can ask for. Fields beyond these come back with the filter's result. */
export interface FilterOption
  extends Texts<'id' | 'name' | 'icon' | 'tailIcon' | 'displayRange'>, Flags<'selected'> {
  [field: string]: unknown;
}

export interface PriceRangeData {
  minLimit: number;
  maxLimit: number;
  granularity: number;
  minValue: number;
  maxValue: number;
  [field: string]: unknown;
}
