import { ERROR } from '../texts/literals/error';
import { toLatinDigits } from './digits';
import { splitFullName } from './names';

export const EMAIL_REGEX = /^[A-Z0-9._%+-]+@[A-Z0-9.-]+\.[A-Z]{2,}$/i;

const twoOrThreeWords = /^[a-z]+\s[a-z]+(?:\s[a-z]*)?$/i;

/**
 * Removes spaces from a typed or pasted code first, because otherwise the length limit would cut
 * off its end.
 */
export const readCode = (typed: string, longest?: number) =>
  typed.replace(/\s/g, '').slice(0, longest);

/** Reads a one-time password, even if the guest has pasted the whole message. */
export const readOtp = (typed: string) => toLatinDigits(typed).replace(/\D/g, '').slice(0, 6);

/** Reads a tax number, which has only capital letters. */
export const readGstin = (typed: string) => readCode(typed).toUpperCase();

// The functions below return the error to show, or "" if the input is valid.

export function validateName(firstName?: string, lastName?: string) {
  if (!firstName && !lastName) return '';
  if (!firstName || !lastName) return ERROR.FULL_NAME_ERROR;
  return twoOrThreeWords.test(`${firstName} ${lastName}`) ? '' : ERROR.INVALID_CHARACTER_ERROR;
}

/** For a required name in a single field. */
export function validateFullName(fullName: string) {
  const { firstName, lastName } = splitFullName(fullName);
  return firstName ? validateName(firstName, lastName) : ERROR.EMPTY_NAME_ERROR;
}
