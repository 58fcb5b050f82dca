import { ApiError } from './reply';
import { type ApiRequest } from './request';

/** Returns a text from the body, or refuses the request if it is missing. */
export function requiredText({ body }: ApiRequest, name: string): string {
  const text = optionalText(body[name], name).trim();
  if (text === '') throw new ApiError(400, `"${name}" is missing.`);
  return text;
}

export function bodyText({ body }: ApiRequest, name: string): string {
  return optionalText(body[name], name).trim();
}

/** Refuses a request without these fields, which the app always sends. They may be empty. */
export function demand({ body }: ApiRequest, ...names: string[]) {
  const missing = names.find((name) => body[name] === undefined);
  if (missing) throw new ApiError(400, `"${missing}" is missing.`);
}

export function demandHeader({ headers }: ApiRequest, name: string) {
  if (headers[name] === undefined) throw new ApiError(400, `The header "${name}" is missing.`);
}

export const isEmail = (text: string) => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text);

function optionalText(value: unknown, name: string): string {
  if (value === undefined || value === null) return '';
  if (typeof value !== 'string') throw new ApiError(400, `"${name}" must be a text.`);
  return value;
}

/** Reads a value from the query or, if the query does not have it, from the body. */
function given({ query, body }: ApiRequest, name: string): string {
  const value = query.get(name) ?? body[name] ?? '';
  if (typeof value === 'object') throw new ApiError(400, `"${name}" must be a single value.`);
  return String(value).trim();
}

/** Undefined if the value is missing. */
export function readNumber(request: ApiRequest, name: string): number | undefined {
  const text = given(request, name);
  if (text === '') return undefined;
  const value = Number(text);
  if (!Number.isFinite(value)) throw new ApiError(400, `"${name}" must be a number.`);
  return value;
}

/**
 * Reads a whole number from 1. A number above `most` becomes `most`. If the number is missing, the
 * function returns the fallback. Without a fallback, it refuses the request.
 */
export function readCount(
  request: ApiRequest,
  name: string,
  { fallback, most = Infinity }: { fallback?: number; most?: number } = {},
): number {
  const value = readNumber(request, name) ?? fallback;
  if (value === undefined || !Number.isInteger(value) || value < 1) {
    throw new ApiError(400, `"${name}" must be a whole number from 1.`);
  }
  return Math.min(value, most);
}

/** The entries on the page that the request asks for. */
export function pageOf<Entry>(request: ApiRequest, entries: Entry[]): Entry[] {
  const page = readCount(request, 'page');
  const size = readCount(request, 'limit', { most: 50 });
  return entries.slice((page - 1) * size, page * size);
}

/** A day written YYYY-MM-DD. */
export function readDay(request: ApiRequest, name: string): Date {
  const text = given(request, name);
  const day = new Date(`${text}T00:00:00Z`);
  // Some engines turn 31 June into 1 July, so compare the result with the text.
  if (Number.isNaN(day.getTime()) || day.toISOString().slice(0, 10) !== text) {
    throw new ApiError(400, `"${name}" must be a day such as 2026-08-14.`);
  }
  return day;
}

export function readList(request: ApiRequest, name: string): string[] {
  return given(request, name)
    .split(',')
    .filter((entry) => entry !== '');
}
