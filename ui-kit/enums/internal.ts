import { named } from './named';

/** Where the file of a receipt can come from. */
export const PICKER_TYPE = named('CAMERA', 'GALLERY', 'FILE_MANAGER');

export const TRIP_TYPE = { ONEWAY: 0, ROUND_TRIP: 1, MULTI_CITY: 2 } as const;

export const TRIP_STATUS = {
  ...named('APPROVAL_PENDING', 'APPROVED', 'IN_SHORTLISTING', 'PROCESSING'),
  // The server spells this status with three S.
  PROCESSED: 'PROCESSSED',
  ...named('CANCELLATION_REQUESTED', 'CANCELLED'),
} as const;

export const SUB_TRIP_TYPE = named('HOTEL', 'FLIGHT', 'CAB', 'BUS', 'TRAIN');

export const EMPLOYEE_ACTIONS = named('SEND_REMINDER');

export const TRIP_CREATION_ACTIONS = [
  { type: 'EDIT', name: 'Edit' },
  { type: 'REMOVE', name: 'Remove' },
] as const;

export const MEAL_TYPE = named('FREE', 'PAID');

export const GENDER = { MALE: 'M', FEMALE: 'F' } as const;
