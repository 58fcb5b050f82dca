import { date, DateFormat, DateUnit } from '@tarvilo/base';

type DateValue = Parameters<typeof date>[0];

/** Both days of a stay as the guest reads them. The year is there when the stay runs into the next. */
export function getFormattedDisplayDate(checkIn: DateValue, checkOut: DateValue) {
  // The date facility takes an absent value for today.
  const [from, to] = [date(checkIn ?? null), date(checkOut ?? null)];
  const isSameYear = from.format(DateFormat.YEAR) === to.format(DateFormat.YEAR);
  const pattern = isSameYear ? DateFormat.HOTEL_CHECK_IN_DATE_FORMAT : DateFormat.WW_DD_MMM_YY;
  return { displayCheckIn: from.format(pattern), displayCheckOut: to.format(pattern) };
}

const HOUR = 60 * 60 * 1000;
const INDIA = 5.5;

/** The day it is at the hotels, or was so many hours ago. A guest abroad may still have another one. */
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

/** Whole seconds, as analytics count them. */
export function convertDateToEpoch(value: string | number | Date) {
  return Math.floor(new Date(value).getTime() / 1000);
}

export function waitForMS(milliseconds: number) {
  return new Promise<void>((resolve) => setTimeout(resolve, milliseconds));
}
