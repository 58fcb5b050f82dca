import { DateFormat } from '@tarvilo/base';
import { formatDate, getFormattedDisplayDate, getHotelDay, getNextDate } from '#/lib/utils/dates';
import { selectGraceHour } from '../home/selectors';
import { store } from '../store/storeRef';
import { type SearchCardRecord } from './types';

/** The largest number of guests in a search. */
export const MAX_GUESTS = 24;

type Days = Pick<SearchCardRecord, 'checkIn' | 'checkOut'>;
type Stay = Pick<SearchCardRecord, 'checkIn' | 'checkOut' | 'guests'>;

const toApiDate = (day?: string) => formatDate(day, DateFormat.API_FORMAT);
const readGraceHour = () => selectGraceHour(store.getState());

/**
 * Returns yesterday until the grace hour, because guests can still book the previous night. After
 * the grace hour, returns today.
 */
export const getFirstBookableDay = (graceHour = readGraceHour()) => getHotelDay(graceHour);

/** Accepts dates in any format that can be parsed. */
export function canBeBooked(checkIn?: string, graceHour?: number) {
  return toApiDate(checkIn) >= getFirstBookableDay(graceHour);
}

/**
 * The stay as it can be booked now, as API dates and as texts. Phones keep apps open for days, so a
 * stay that begins in the past moves to today.
 */
export function getBookableStay({ checkIn, checkOut }: Days, graceHour?: number) {
  const from = canBeBooked(checkIn, graceHour) ? toApiDate(checkIn) : getHotelDay();
  const until = toApiDate(checkOut);
  const to = until > from ? until : getNextDate(from);
  return { checkIn: from, checkOut: to, ...getFormattedDisplayDate(from, to) };
}

/** True if hotels have the same prices for both stays. */
export const isSameStay = (one: Stay, other: Stay) =>
  one.checkIn === other.checkIn && one.checkOut === other.checkOut && one.guests === other.guests;

/** The dates and guests of a search, with the dates as texts for the search card. */
export const getCardStay = ({ checkIn, checkOut, guests }: SearchCardRecord) => ({
  checkIn,
  checkOut,
  guests,
  ...getFormattedDisplayDate(checkIn, checkOut),
});

const DAY = 24 * 60 * 60 * 1000;

/** Counts the nights between two API dates. Uses UTC, because every day has 24 hours there. */
export function countNights(checkIn: string, checkOut: string) {
  return (Date.parse(checkOut) - Date.parse(checkIn)) / DAY || 0;
}

/** The dates of a stay for the bar above a list of hotels. */
export const getStayTexts = ({ checkIn, checkOut }: Days) => ({
  checkIn: formatDate(checkIn, DateFormat.HOTEL_CHECK_IN_DATE_FORMAT),
  checkOut: formatDate(checkOut, DateFormat.HOTEL_CHECK_IN_DATE_FORMAT),
});
