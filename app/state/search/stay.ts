import { DateFormat } from '@tarvilo/base';
import { formatDate, getFormattedDisplayDate, getHotelDay, getNextDate } from '#/lib/utils/dates';
import { selectGraceHour } from '../home/selectors';
import { store } from '../store/storeRef';
import { type SearchCardRecord } from './types';

/** The largest party that a guest can choose. */
export const MAX_GUESTS = 24;

type Days = Pick<SearchCardRecord, 'checkIn' | 'checkOut'>;
type Stay = Pick<SearchCardRecord, 'checkIn' | 'checkOut' | 'guests'>;

const toApiDate = (day?: string) => formatDate(day, DateFormat.API_FORMAT);
const readGraceHour = () => selectGraceHour(store.getState());

/** Today or, until the grace hour, the night that has begun. */
export const getFirstBookableDay = (graceHour = readGraceHour()) => getHotelDay(graceHour);

/** Takes days in any form that can be read. */
export function canBeBooked(checkIn?: string, graceHour?: number) {
  return toApiDate(checkIn) >= getFirstBookableDay(graceHour);
}

/**
 * The stay as it can be booked now, in the server's form and in words. Phones keep apps open for
 * days: a stay that has begun meanwhile moves on to today.
 */
export function getBookableStay({ checkIn, checkOut }: Days, graceHour?: number) {
  const from = canBeBooked(checkIn, graceHour) ? toApiDate(checkIn) : getHotelDay();
  const until = toApiDate(checkOut);
  const to = until > from ? until : getNextDate(from);
  return { checkIn: from, checkOut: to, ...getFormattedDisplayDate(from, to) };
}

/** Then prices are the same, wherever the guest has searched. */
export const isSameStay = (one: Stay, other: Stay) =>
  one.checkIn === other.checkIn && one.checkOut === other.checkOut && one.guests === other.guests;

/** A search as the card takes it over again, once the guest has dropped what they were changing. */
export const getCardStay = ({ checkIn, checkOut, guests }: SearchCardRecord) => ({
  checkIn,
  checkOut,
  guests,
  ...getFormattedDisplayDate(checkIn, checkOut),
});

const DAY = 24 * 60 * 60 * 1000;

/** Between two API dates. They are read as UTC, where every day has all its hours. */
export function countNights(checkIn: string, checkOut: string) {
  return (Date.parse(checkOut) - Date.parse(checkIn)) / DAY || 0;
}

/** The dates of a stay as the strip above a list of hotels shows them. */
export const getStayTexts = ({ checkIn, checkOut }: Days) => ({
  checkIn: formatDate(checkIn, DateFormat.HOTEL_CHECK_IN_DATE_FORMAT),
  checkOut: formatDate(checkOut, DateFormat.HOTEL_CHECK_IN_DATE_FORMAT),
});
