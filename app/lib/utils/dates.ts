import { date, DateFormat, DateUnit } from '@tarvilo/base';

type DateValue = Parameters<typeof date>[0];

/**
 * The check-in and check-out dates as texts. They contain the year if the stay ends in another
 * year.
 */
export function getFormattedDisplayDate(checkIn: DateValue, checkOut: DateValue) {
  // Replace undefined with null, because `date(undefined)` returns today.
  const [from, to] = [date(checkIn ?? null), date(checkOut ?? null)];
  const isSameYear = from.format(DateFormat.YEAR) === to.format(DateFormat.YEAR);
  const pattern = isSameYear ? DateFormat.HOTEL_CHECK_IN_DATE_FORMAT : DateFormat.WW_DD_MMM_YY;
  return { displayCheckIn: from.format(pattern), displayCheckOut: to.format(pattern) };
}

const HOUR = 60 * 60 * 1000;
const INDIA = 5.5;

/**
 * The date in India, where the hotels are. The phone may show another date. With `hoursAgo`,
 * returns the date that India had so many hours ago.
 */
export function getHotelDay(hoursAgo = 0) {
  const clock = new Date(Date.now() + (INDIA - hoursAgo) * HOUR);
  return clock.toISOString().slice(0, 'YYYY-MM-DD'.length);
}

export function getNextDate(day: DateValue) {
  return date(day).add(1, DateUnit.DAY).format(DateFormat.API_FORMAT);
}

export function formatDate(value: DateValue, pattern: string) {
  return value ? date(value).format(pattern) : '';
}

/** Returns whole seconds, because analytics expects them. */
export function convertDateToEpoch(value: string | number | Date) {
  return Math.floor(new Date(value).getTime() / 1000);
}

export function waitForMS(milliseconds: number) {
  return new Promise<void>((resolve) => setTimeout(resolve, milliseconds));
}
