import { date, DateFormat } from '@tarvilo/base';

/** The date that a calendar opens with: `value`, or today if that is missing or malformed. */
export function startDay(value?: string | null): Date {
  const day = value ? date(value, DateFormat.API_FORMAT).toDate() : new Date();
  return Number.isNaN(day.getTime()) ? new Date() : day;
}
