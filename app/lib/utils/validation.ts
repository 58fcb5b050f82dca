import { ERROR } from '../texts/literals/error';
import { toLatinDigits } from './digits';
import { splitFullName } from './names';

export const EMAIL_REGEX = /^[A-Z0-9._%+-]+@[A-Z0-9.-]+\.[A-Z]{2,}$/i;

const twoOrThreeWords = /^[a-z]+\s[a-z]+(?:\s[a-z]*)?$/i;

/**
 * What a field keeps of a code. Blanks come along when it is pasted, and a field that counted them
 * would lose the end of the code.
 */
export const readCode = (typed: string, longest?: number) =>
  typed.replace(/\s/g, '').slice(0, longest);

/** Of a one-time password, which may be pasted with the message around it. */
export const readOtp = (typed: string) => toLatinDigits(typed).replace(/\D/g, '').slice(0, 6);

/** Of a tax number, which has no small letters. */
export const readGstin = (typed: string) => readCode(typed).toUpperCase();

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
