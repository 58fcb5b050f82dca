import { date, DateFormat, DateUnit } from '@tarvilo/base';

/** The days to choose from. Until the grace hour, the night that has begun is one of them. */
export function getInitialCalendarData(graceHour: number, calendarDaysLimit: number) {
  const day = date();
  const isGracePeriodRunning = day.get(DateUnit.HOUR) < graceHour;
  if (isGracePeriodRunning) day.subtract(1, DateUnit.DAY);
  return {
    isGracePeriodRunning,
    minDate: day.format(DateFormat.API_FORMAT),
    maxDate: day.add(calendarDaysLimit - 1, DateUnit.DAY).format(DateFormat.API_FORMAT),
  };
}
