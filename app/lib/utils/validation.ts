import { ERROR } from '../texts/literals/error';
import { TRAVELER_SCREEN } from '../texts/literals/travelerScreen';
import { splitFullName } from './names';

export const EMAIL_REGEX = /^[A-Z0-9._%+-]+@[A-Z0-9.-]+\.[A-Z]{2,}$/i;
export const MOBILE_REGEX = /^\d{4,16}$/;

const twoOrThreeWords = /^[a-z]+\s[a-z]+(?:\s[a-z]*)?$/i;
const indianNumber = /^(?:0|[1-9]\d{9})$/;
const otherNumber = /^(?:0|[1-9]\d{3,12})$/;

// Each of these gives the text to show, which is empty when there is nothing wrong.

export function validateName(firstName?: string, lastName?: string) {
  if (!firstName && !lastName) return '';
  if (!firstName || !lastName) return ERROR.FULL_NAME_ERROR;
  return twoOrThreeWords.test(`${firstName} ${lastName}`) ? '' : ERROR.INVALID_CHARACTER_ERROR;
}

/** For a name that is typed into one field and has to be there. */
export function validateFullName(fullName: string) {
  const { firstName, lastName } = splitFullName(fullName);
  return firstName ? validateName(firstName, lastName) : ERROR.EMPTY_NAME_ERROR;
}

export function countryCodeAndPhoneNumber(countryCode?: string, phone?: string) {
  if (!phone) return TRAVELER_SCREEN.MOBILE_NUMBER_ERROR_MESSAGE;
  if (!countryCode) return '';
  return countryCode === '+91' ? phoneNumberIndia(phone) : phoneNumberOther(phone);
}

export function phoneNumberIndia(phone?: string) {
  const isFine = !phone || indianNumber.test(phone.trim());
  return isFine ? '' : TRAVELER_SCREEN.MOBILE_NUMBER_LENGTH_ERROR_MESSAGE;
}

export function phoneNumberOther(phone?: string) {
  const isFine = !phone || otherNumber.test(phone.trim());
  return isFine ? '' : TRAVELER_SCREEN.MOBILE_NUMBER_ERROR_MESSAGE;
}
