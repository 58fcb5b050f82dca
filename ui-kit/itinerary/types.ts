import { type StyleProp, type ViewStyle } from 'react-native';
import { type PressHandler } from '../button/types';
import { type SubTripInfoType } from '../enums/published';
import { type StatusObject } from '../utils/status';

/** Fields of a record, all optional. Texts are already formatted. */
export type Texts<Name extends string> = { [Key in Name]?: string | null };
export type Numbers<Name extends string> = { [Key in Name]?: number | null };
export type Flags<Name extends string> = { [Key in Name]?: boolean | null };

/**
 * Additional fields that the host adds to a record. The host is the app that uses the kit. The kit
 * returns these fields unchanged. With `unknown` instead of `any`, TypeScript would refuse records
 * that are declared as an interface.
 */
// eslint-disable-next-line @typescript-eslint/no-explicit-any
export type FieldsOfHost = Record<string, any>;

/** Day, month and year, for example "22", "Nov" and "22". */
export type SubTripDate = Texts<'date' | 'month' | 'year'>;

export interface SubTripAction extends Texts<'name'>, Flags<'disabled'> {
  /** The cards of legs look for the values of `FlightSubTripActions`, `HotelSubTripActions` … */
  type: string;
}

type SubTripRemarks = Texts<'title' | 'text'>;

export type InfoRowType = keyof typeof SubTripInfoType;

/** The data that an information row passes to its handler when the user presses the row. */
export interface SubTripInfoDetails
  extends
    Texts<'title' | 'modificationCharges' | 'cancellationCharges'>,
    Numbers<'mealCount' | 'seatCount' | 'cheaperFare'>,
    Flags<'baggageIncluded'> {
  reasonsList?: string[] | null;
  remarks?: SubTripRemarks | null;
  outOfPolicyReasons?: string[] | null;
}

export type OnSubTripInfoPress = (type: InfoRowType, details: SubTripInfoDetails) => void;

export interface FlightSubTrip
  extends
    SubTripDate,
    Texts<
      | 'slotDetail'
      | 'source'
      | 'destination'
      | 'sourceAirportCode'
      | 'destinationAirportCode'
      | 'price'
      | 'airlineTailIcon'
      | 'airlineIcon'
      | 'airline'
      | 'airlineCode'
      | 'flightNumber'
      | 'departureTime'
      | 'arrivalTime'
      | 'totalDuration'
      | 'stop'
      | 'sourceAirportTerminal'
      | 'destinationAirportTerminal'
      | 'pnr'
      | 'flightBookingStatus'
    >,
    Numbers<'mealCount' | 'seatCount' | 'cheaperFare'>,
    Flags<'isPriceFetched' | 'isOutOfPolicy' | 'isSoldOut' | 'baggageIncluded'> {
  /** Fades only the booking reference. */
  reduceOpacity?: boolean | null;
  reasonsList?: string[] | null;
  travelersInfo?: SubTripTraveller[] | null;
}

/**
 * The cards show `sourceDisplayText` as the place or, if it is missing, `sourceLocality`. They show
 * `source` only in place of a missing time. The fields of the destination work in the same way.
 */
export interface BusSubTrip
  extends
    SubTripDate,
    Texts<
      | 'slotDetail'
      | 'boardingTime'
      | 'departureTime'
      | 'source'
      | 'sourceDisplayText'
      | 'sourceLocality'
      | 'dropTime'
      | 'arrivalTime'
      | 'destination'
      | 'destinationDisplayText'
      | 'destinationLocality'
      | 'totalDuration'
      | 'estimateDuration'
      | 'price'
      | 'busOperator'
      | 'busName'
      | 'busType'
      | 'pnr'
      | 'busBookingStatus'
      | 'coordinatorName'
      | 'coordinatorNo'
      | 'countryCode'
    >,
    Numbers<'arrivalDepartureDayDifference'>,
    Flags<'isSoldOut' | 'isPriceFetched' | 'isOutOfPolicy'> {
  travellerDetails?: SubTripTraveller[] | null;
}

export type CabVehicle = Texts<
  'vehicleName' | 'vehicleNumber' | 'bookingId' | 'driverName' | 'driverPhone' | 'countryCode'
>;

/**
 * The cards show `source` and `sourceLocality` as the place. After the booking, `CabItineraryCard`
 * shows places only if the source or the destination has a locality.
 */
export interface CabSubTrip
  extends
    SubTripDate,
    Texts<
      | 'pickupTime'
      | 'source'
      | 'destination'
      | 'sourceLocality'
      | 'destinationLocality'
      | 'departureTime'
      | 'arrivalTime'
      | 'estimateDuration'
      | 'cabBookingStatus'
    > {
  vehicleDetails?: CabVehicle[] | null;
}

export interface TrainSubTrip
  extends
    SubTripDate,
    Texts<
      | 'slotDetail'
      | 'sourceStationCode'
      | 'destinationStationCode'
      | 'source'
      | 'destination'
      | 'departureTime'
      | 'arrivalTime'
      | 'estimateDuration'
      | 'trainName'
      | 'trainNumber'
      | 'pnr'
      | 'trainClass'
      | 'trainBookingStatus'
    > {
  departureDate?: SubTripDate | null;
  arrivalDate?: SubTripDate | null;
  sourcePlatform?: string | number | null;
  destinationPlatform?: string | number | null;
  travellerDetails?: SubTripTraveller[] | null;
}

export interface HotelSubTrip
  extends
    Texts<
      | 'title'
      | 'addressLine'
      | 'address'
      | 'location'
      | 'checkInTime'
      | 'price'
      | 'roomTypeName'
      | 'ratePlanName'
      | 'bookingId'
    >,
    Flags<'isPriceFetched' | 'gstIncluded' | 'isOutOfPolicy' | 'isSoldOut'> {
  checkIn?: SubTripDate | null;
  checkOut?: SubTripDate | null;
}

type UserType = Texts<'key' | 'value'> | null;

/** Some fields are duplicates, because the components use different names for the same data. */
export interface SubTripTraveller
  extends
    Texts<
      | 'fullName'
      | 'name'
      | 'travellerName'
      | 'email'
      | 'userId'
      | 'ticketNo'
      | 'seatNo'
      | 'seatType'
    >,
    Flags<'isPrimary' | 'isLeadPax'> {
  corporateUserType?: UserType;
  guestType?: UserType;
  corporateUserTypeResponse?: UserType;
  guestTypeResponse?: UserType;
  /** The traveller's add-ons. Each key is the label of a part of the flight. */
  sourceDestinationWiseAddOns?: Record<string, string> | null;
}

/** Props of all cards on the timeline. A leg is one part of a trip, such as a flight or a stay. */
export interface ItineraryCardProps<Leg> {
  /** The leg as requested. */
  tripRequest?: Leg | null;
  /** The leg as booked. */
  bookingDetails?: Leg | null;
  showPreBookingCard?: boolean;
  status?: StatusObject | null;
  showStatus?: boolean;
  actions?: SubTripAction[] | null;
  actionDisabled?: boolean;
  onActionPress?(action: SubTripAction): void;
  onCardPress?: PressHandler;
  onSubTripInfoPress?: OnSubTripInfoPress;
  style?: StyleProp<ViewStyle>;
  hideIcon?: boolean;
  showLine?: boolean;
  timelineGreyed?: boolean;
  /** The card shows the notification and the shortlist only if `showInfo` is true. */
  showInfo?: boolean;
  notificationText?: string | null;
  hideChevron?: boolean;
  /** True to grey the card out. */
  reduceOpacity?: boolean;
  remarks?: SubTripRemarks | null;
  isProcessing?: boolean;
  cancellationCharges?: string | null;
  modificationCharges?: string | null;
  outOfPolicyReasons?: string[] | null;
}

/** Props that the cards of booked legs share. */
export interface DetailCardProps extends Pick<
  ItineraryCardProps<unknown>,
  | 'actionDisabled'
  | 'actions'
  | 'notificationText'
  | 'onActionPress'
  | 'onCardPress'
  | 'reduceOpacity'
  | 'style'
> {
  testId?: string;
}

export type HotelInclusion = Texts<'text' | 'icon'>;

/** All details of a booked stay. */
export interface HotelDetailItem
  extends
    Pick<
      HotelSubTrip,
      'address' | 'roomTypeName' | 'ratePlanName' | 'price' | 'gstIncluded' | 'isOutOfPolicy'
    >,
    Texts<
      'hotelName' | 'mainImage' | 'imageBaseUrl' | 'bookingId' | 'paymentMode' | 'notificationText'
    >,
    Numbers<'noOfRooms'>,
    Flags<'reduceOpacity'> {
  bookingStatus?: StatusObject | null;
  checkIn?: Texts<'date' | 'time'> | null;
  checkOut?: Texts<'date' | 'time'> | null;
  inclusions?: HotelInclusion[] | null;
  travellers?: SubTripTraveller[] | null;
  paymentStatus?: Texts<'statusText' | 'color'> | null;
  actions?: SubTripAction[] | null;
  /** True if the card hides the details at first and has a button that shows them. */
  enableViewMoreButton?: boolean | null;
}
