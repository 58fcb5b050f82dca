import { DateFormat } from '@tarvilo/base';
import { Utils } from '#/core/constants';
import { type SearchCardRecord } from '#/state/search/types';

/** The dates of a stay as the page shows them. */
export function getStayTexts({ checkIn, checkOut }: SearchCardRecord) {
  return {
    checkIn: Utils.formatDate(checkIn, DateFormat.HOTEL_CHECK_IN_DATE_FORMAT),
    checkOut: Utils.formatDate(checkOut, DateFormat.HOTEL_CHECK_IN_DATE_FORMAT),
  };
}
