import { date, DateFormat } from '@tarvilo/base';

/** The day on which a calendar opens: today, unless `value` is one that can be read. */
export function startDay(value?: string | null): Date {
  const day = value ? date(value, DateFormat.API_FORMAT).toDate() : new Date();
  return Number.isNaN(day.getTime()) ? new Date() : day;
}
