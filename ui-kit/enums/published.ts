import { named } from './named';

/** The places that can show a server-driven page or a banner. */
export const AppSourceAndTag = {
  HOME: 'home',
  OFFER: 'offer',
  HERO_DEALS: 'heroDeals',
  HOME_PAGE_200: 'homepage200',
  BANNER_WHATSAPP: 'bannerwhatsapp',
  BANNER_SIGN_UP: 'bannersignup',
} as const;

/** Actions that a booking on the home page offers. */
export const CTA_TYPES = named(
  'PART_PAYMENT',
  'FULL_PAYMENT',
  'SUBMIT_REVIEW',
  'MAP_LINK',
  'SEND_INVOICE',
  'HELPLINE',
  'CONTACT_GDO',
);

/** Types of the presses that `BookingOnHome` reports to its caller. */
export const BookingOnHomeCBTypes = named(
  'SEE_ALL_BOOKING',
  'NAVIGATE',
  'NAVIGATE_USING_URL',
  'BOOKING_CTA_TAPPED',
);

interface BookingAction {
  /** Label of the button. */
  name: string;
  type: keyof typeof CTA_TYPES;
  /** The URL or number that the action uses. */
  endpoint: string;
}

export interface BookingProps {
  title: string;
  data: {
    bookingId: string;
    city: string;
    paymentMode?: string;
    /** Name of the hotel. */
    property: string;
    displayCheckIn: string;
    displayCheckOut: string;
    actions: BookingAction[];
  }[];
}

export interface BookingCtaCallbackProps {
  type: keyof typeof BookingOnHomeCBTypes;
  data: {
    bookingId?: string;
    action: Partial<BookingAction> & { navigate?: string };
  };
}

export const SubTripCommonActions = named(
  'VIEW_REMARKS',
  'SUPPORT',
  'CANCEL',
  'RESCHEDULE',
  'EDIT',
  'REMOVE',
);

export const HotelSubTripActions = {
  ...SubTripCommonActions,
  ...named(
    'DIRECTION',
    'PAY_NOW',
    'MODIFY',
    'SHORTLIST_HOTEL_TRIPS',
    'VIEW_SHORTLISTED_HOTEL_TRIPS',
    'VIEW_INVOICE',
    'SUBMIT_REVIEW',
    'SUBMIT_POS',
    'MODIFICATION_REQUESTED',
    'CANCELLATION_REQUESTED',
  ),
};

export const FlightSubTripActions = {
  ...SubTripCommonActions,
  ...named(
    'SHORTLIST_FLIGHT_TRIPS',
    'VIEW_SHORTLISTED_FLIGHT_TRIPS',
    'MODIFICATION_REQUESTED',
    'CANCELLATION_REQUESTED',
    'REFUND_STATUS',
  ),
};

export const TrainSubtripActions = {
  ...SubTripCommonActions,
  ...named(
    'SHORTLIST_TRAIN_TRIPS',
    'VIEW_SHORTLISTED_TRAIN_TRIPS',
    'MODIFICATION_REQUESTED',
    'CANCELLATION_REQUESTED',
  ),
};

export const BusSubtripActions = {
  ...SubTripCommonActions,
  ...named(
    'SHORTLIST_BUS_TRIPS',
    'VIEW_SHORTLISTED_BUS_TRIPS',
    'MODIFICATION_REQUESTED',
    'CANCELLATION_REQUESTED',
  ),
};

export const CabSubtripActions = {
  ...SubTripCommonActions,
  ...named(
    'SHORTLIST_CAB_TRIPS',
    'VIEW_SHORTLISTED_CAB_TRIPS',
    'MODIFICATION_REQUESTED',
    'CANCELLATION_REQUESTED',
  ),
};

/** The state of one approver in an approval chain. */
export const MANAGER_APPROVAL_STATUS = {
  approvalPending: 'APPROVAL_PENDING',
  approved: 'APPROVED',
  rejected: 'REJECTED',
  modificationRequested: 'MODIFICATION_REQUESTED',
} as const;

/** The information rows on the cards of a trip. */
export const SubTripInfoType = named(
  'AddOns',
  'ModificationCharges',
  'CancellationCharges',
  'Remarks',
  'CheaperFare',
  'HotelPolicy',
  'FlightPolicy',
  'BusPolicy',
  'NotificationText',
);

/** The types of form fields that a company can define. */
export const CUSTOM_FIELDS_TYPE = named(
  'TEXT',
  'DROPDOWN',
  'DATE',
  'EMAIL',
  'MOBILE_NUMBER',
  'NUMBER',
  'COUNTRY_CODE',
);
