import { DateFormat } from '@tarvilo/base';
import { type SearchCardRecord } from '../../core/search/types';
import { formatDate } from '../../core/utils/dates';

/** The dates of a stay as the page shows them. */
export function getStayTexts({ checkIn, checkOut }: SearchCardRecord) {
  return {
    checkIn: formatDate(checkIn, DateFormat.HOTEL_CHECK_IN_DATE_FORMAT),
    checkOut: formatDate(checkOut, DateFormat.HOTEL_CHECK_IN_DATE_FORMAT),
  };
}
