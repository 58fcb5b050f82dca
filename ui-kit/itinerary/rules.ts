import { entriesOf } from '../utils/records';
import { joinWords } from '../utils/words';
import { type SubTripAction, type SubTripTraveller } from './types';

/** The first action of a type, disabled or not. */
export function isActionEnabled(actions: SubTripAction[] | null | undefined, type: string) {
  return entriesOf(actions).find((action) => action.type === type);
}

/** How the company counts a traveller: the kind of guest, or else the kind of user. */
export function travellerLabel(traveller: SubTripTraveller, isGuestEnabled?: boolean) {
  const userType = traveller.corporateUserType ?? traveller.corporateUserTypeResponse;
  if (!isGuestEnabled || !userType) return undefined;
  return (traveller.guestType ?? traveller.guestTypeResponse)?.value || userType.value;
}

/** A telephone number behind the code of its country. */
export const phoneText = (countryCode?: string | null, phone?: string | null) =>
  phone ? joinWords([countryCode, phone], ' ') : undefined;
