import { date, DateFormat, DateUnit } from '@tarvilo/base';
import { Utils } from '#/core/constants';
import { getFirstBookableDay } from '#/state/search/stay';

/** The days that can be chosen. Until the grace hour, last night is one of them. */
export function getInitialCalendarData(graceHour: number, calendarDaysLimit: number) {
  const minDate = getFirstBookableDay(graceHour);
  return {
    isGracePeriodRunning: minDate < Utils.getHotelDay(),
    minDate,
    maxDate: date(minDate)
      .add(calendarDaysLimit - 1, DateUnit.DAY)
      .format(DateFormat.API_FORMAT),
  };
}
