import dayjs, { type Dayjs } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import utc from 'dayjs/plugin/utc';

dayjs.extend(customParseFormat);
dayjs.extend(utc);

export enum DateFormat {
  API_FORMAT = 'YYYY-MM-DD',
  API_FORMAT_WITHOUT_DAY = 'YYYY-MM',
  API_TIME_FORMAT = 'HH:mm',
  CANCELLATION_DATE_FORMAT = 'D MMMM YYYY',
  COMPLETE_TIME = 'HH:mm:ss',
  DATE = 'DD',
  DDD = 'ddd',
  DD_MMM = 'D MMM',
  DD_MMM_YY = 'D MMM YY',
  HOTEL_CHECK_IN_DATE_FORMAT = 'ddd, D MMM',
  H_A = 'h A',
  LONG_YEAR = 'YYYY',
  MONTH = 'MMM',
  MONTH_WITH_FULL_YEAR = 'MMM YYYY',
  STANDARD_FORMAT = 'DD MMM YYYY',
  TIME_FORMAT_12 = 'hh:mm A',
  TIME_FORMAT_24 = 'HH:mm',
  WW_DD_MMM_YY = 'ddd, D MMM YY',
  YEAR = 'YYYY',
  YYYY_MM_DD_T_HH_MM_SS = 'YYYY-MM-DDTHH:mm:ss',
}

export enum DateUnit {
  SECOND = 'second',
  HOUR = 'hour',
  DAY = 'day',
  MONTH = 'month',
}

export type DateValue = FDate | Date | string | number | null | undefined;

/** "[" and "]" include the start or end, "(" and ")" exclude it. */
export type Inclusivity = '[]' | '[)' | '(]' | '()';

/** `set` uses this order, because the length of a month depends on the year. */
const parts = ['year', 'month', 'date', 'hour', 'minute', 'second'] as const;

/**
 * A moment in the device's time zone. `add`, `subtract`, `startOf`, `set` and `utcOffset` change
 * the object itself and return it: use `clone` to keep the earlier moment.
 */
export class FDate {
  constructor(private moment: Dayjs) {}

  /**
   * Returns "" for an invalid date. Without `pattern`, the text contains the date, the time and the
   * offset.
   */
  format(pattern?: string) {
    return this.moment.isValid() ? this.moment.format(pattern) : '';
  }

  add(amount: number, unit: DateUnit) {
    this.moment = this.moment.add(amount, unit);
    return this;
  }

  subtract(amount: number, unit: DateUnit) {
    return this.add(-amount, unit);
  }

  startOf(unit: DateUnit) {
    this.moment = this.moment.startOf(unit);
    return this;
  }

  /** `date` is the day of the month; months count from 0. */
  set(values: Partial<Record<(typeof parts)[number], number>>) {
    for (const part of parts) {
      const value = values[part];
      if (value !== undefined) this.moment = this.moment.set(part, value);
    }
    return this;
  }

  /** With `keepLocalTime`, 10:00 stays 10:00 under the new offset, so the moment changes. */
  utcOffset(offset: string, keepLocalTime = false) {
    this.moment = this.moment.utcOffset(offset, keepLocalTime);
    return this;
  }

  /** `DateUnit.DAY` is the day of the week, 0 for Sunday. Months count from 0. */
  get(unit: DateUnit) {
    return this.moment.get(unit);
  }

  /** The number of whole units from `other` to this moment. */
  diff(other: DateValue, unit: DateUnit) {
    return this.moment.diff(read(other), unit);
  }

  isBefore(other: DateValue, unit?: DateUnit) {
    return this.moment.isBefore(read(other), unit);
  }

  isAfter(other: DateValue, unit?: DateUnit) {
    return this.moment.isAfter(read(other), unit);
  }

  isSameOrBefore(other: DateValue, unit?: DateUnit) {
    return this.isBefore(other, unit) || this.moment.isSame(read(other), unit);
  }

  isSameOrAfter(other: DateValue, unit?: DateUnit) {
    return this.isAfter(other, unit) || this.moment.isSame(read(other), unit);
  }

  isBetween(start: DateValue, end: DateValue, unit?: DateUnit, ends: Inclusivity = '()') {
    const hasBegun = ends.startsWith('[')
      ? this.isSameOrAfter(start, unit)
      : this.isAfter(start, unit);
    const isStillOn = ends.endsWith(']')
      ? this.isSameOrBefore(end, unit)
      : this.isBefore(end, unit);
    return hasBegun && isStillOn;
  }

  clone() {
    return new FDate(this.moment);
  }

  toDate() {
    return this.moment.toDate();
  }

  valueOf() {
    return this.moment.valueOf();
  }
}

/** Now, if called without an argument. An invalid value gives an object that formats as "". */
export function date(value?: DateValue, pattern?: string) {
  return new FDate(read(value, pattern));
}

function read(value: DateValue, pattern?: string): Dayjs {
  if (typeof value === 'string') return readText(value, pattern);
  if (value instanceof FDate) return dayjs(value.valueOf());
  // A call with a pattern expects a text. Without a text the date is invalid, not today.
  return dayjs(value === undefined && pattern ? null : value);
}

function readText(text: string, pattern?: string): Dayjs {
  const isDay = /^\d{4}-\d\d-\d\d$/.test(text);
  if (isDay && (!pattern || pattern === DateFormat.API_FORMAT)) {
    // Parse strictly, because otherwise 31 February would become a day in March.
    return dayjs(text, DateFormat.API_FORMAT, true);
  }
  if (!pattern) return dayjs(text);

  // Without this change, "2pm" and "2PM" would be read as 2 in the morning.
  const readable = text.replace(
    /(\d)\s*([ap]m)\b/i,
    (_, digit, half) => `${digit} ${half.toUpperCase()}`,
  );
  // A text without a year may be 29 February, so read it in a leap year.
  const isYearMissing = pattern.includes('MMM') && !pattern.includes('YY');
  return isYearMissing ? dayjs(`${readable} 2024`, `${pattern} YYYY`) : dayjs(readable, pattern);
}
