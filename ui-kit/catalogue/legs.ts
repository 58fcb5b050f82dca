/*
 * Holds sample values for the legs of a trip, such as places, times, vehicles, actions and
 * callbacks. Small objects are built first and then reused in larger ones, so their order in the
 * code matters. The callbacks are created once, when the module is loaded, and are shared by the
 * samples that use them.
 */
import { writes, writesWith } from './log';

/** Sample data that the legs of a trip share. */
export const processedChip = {
  key: 'PROCESSED',
  value: 'Processed',
  textColor: '#d65656',
  bgColor: '#d656561a',
};

export const policyTexts = [
  'The maximum budget is 1000 allowed per employee (excluding taxes and fees).',
  'The employees must book their flight 10 days in advance.',
];

export const remarks = { title: 'Remarks', text: 'Change of plans' };
export const modificationRemarks = { title: 'Modification remarks', text: 'Change of plans' };

/**
 * `ride` copies these three fields to its own top level, while `bookedTrain` holds this same
 * object as `departureDate`. A change to the object at run time would therefore show in the train
 * but not in the ride.
 */
export const day = { date: '22', month: 'Nov', year: '22' };

/** A booked ride by road. */
export const ride = {
  ...day,
  source: 'Mumbai',
  destination: 'Pune',
  sourceLocality: 'Harbour Road',
  destinationLocality: 'Mill Lane',
  departureTime: '18:30',
  arrivalTime: '22:30',
  estimateDuration: '1h 50min',
};

export const car = { vehicleName: 'White hatchback', vehicleNumber: 'XX 00 AB 1234' };

/**
 * A pair of places without times or a booking. `bookedTrain` spreads it and adds those details.
 */
export const stations = {
  sourceStationCode: 'CSTM',
  source: 'Mumbai',
  destinationStationCode: 'TVC',
  destination: 'Thiruvananthapuram',
};

export const bookedTrain = {
  ...stations,
  trainBookingStatus: 'CONFIRMED',
  departureDate: day,
  departureTime: '21:00',
  arrivalTime: '09:00',
  sourcePlatform: 1,
  destinationPlatform: 2,
  estimateDuration: '1h 50min',
  trainName: '2222 Coconut Coast Express',
  trainNumber: '2222',
  pnr: '256-99589',
};

export const reschedule = { type: 'RESCHEDULE', name: 'Reschedule' };
export const cancel = { type: 'CANCEL', name: 'Cancel' };
/**
 * Unlike the two actions above, this one has no name, so a component that shows it must handle a
 * missing label.
 */
export const viewRemarks = { type: 'VIEW_REMARKS' };

export const cardCallbacks = {
  onActionPress: writesWith('Action Pressed'),
  onCardPress: writesWith('Card Pressed'),
};

export const onSubTripInfoPress = writesWith('Card Pressed type, data');
export const onPhoneNumberClicked = writes('phoneNumber clicked');

/**
 * Both levels have a key for the code and a value for the text on the screen.
 */
export const newJoiner = {
  corporateUserType: { key: 'GUEST', value: 'Guest' },
  guestType: { key: 'NEW_JOINER', value: 'New joiner' },
};
