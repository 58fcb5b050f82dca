import { entriesOf } from '../utils/records';
import { joinWords } from '../utils/words';
import { type SubTripAction, type SubTripTraveller } from './types';

/** Returns the first action of a type, even if it is disabled. */
export function isActionEnabled(actions: SubTripAction[] | null | undefined, type: string) {
  return entriesOf(actions).find((action) => action.type === type);
}

/**
 * Returns the company's label for a traveller. The label is the guest type or, if there is no guest
 * type, the user type.
 */
export function travellerLabel(traveller: SubTripTraveller, isGuestEnabled?: boolean) {
  const userType = traveller.corporateUserType ?? traveller.corporateUserTypeResponse;
  if (!isGuestEnabled || !userType) return undefined;
  return (traveller.guestType ?? traveller.guestTypeResponse)?.value || userType.value;
}

/** Returns a phone number with its country code. */
export const phoneText = (countryCode?: string | null, phone?: string | null) =>
  phone ? joinWords([countryCode, phone], ' ') : undefined;
