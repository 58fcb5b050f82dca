import { date, DateFormat, DateUnit } from '@tarvilo/base';

export interface Month {
  title: string;
  /** Seven dates for each week, from Sunday on. Days of other months are "". */
  weeks: string[][];
}

const getFirstDay = (day: string) => `${day.slice(0, 'YYYY-MM'.length)}-01`;
const getNextMonth = (firstDay: string) =>
  date(firstDay).add(1, DateUnit.MONTH).format(DateFormat.API_FORMAT);

/** Every month that contains a day to choose. */
export function listMonths(minDate: string, maxDate: string) {
  const months: Month[] = [];
  for (let day = getFirstDay(minDate); day <= maxDate; day = getNextMonth(day)) {
    months.push({ title: date(day).format('MMMM YYYY'), weeks: listWeeks(day) });
  }
  return months;
}

/**
 * Counts days and not hours, because in some countries summer time starts at midnight. The first
 * hour of that day is then missing.
 */
function listWeeks(firstDay: string) {
  const lastDay = date(getNextMonth(firstDay)).subtract(1, DateUnit.DAY).format(DateFormat.DATE);
  const placesBefore = date(firstDay).get(DateUnit.DAY);
  return Array.from({ length: Math.ceil((placesBefore + Number(lastDay)) / 7) }, (_, week) =>
    Array.from({ length: 7 }, (_, weekday) => {
      const number = week * 7 + weekday - placesBefore + 1;
      const isInMonth = number >= 1 && number <= Number(lastDay);
      return isInMonth ? firstDay.slice(0, -2) + String(number).padStart(2, '0') : '';
    }),
  );
}
