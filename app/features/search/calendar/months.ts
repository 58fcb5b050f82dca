import { date, DateUnit, DateUtil } from '@tarvilo/base';

export interface Month {
  title: string;
  /** Seven places each, from Sunday on. Those of other months are empty. */
  weeks: string[][];
}

/** Every month that has a day to choose. */
export function listMonths(minDate: string, maxDate: string): Month[] {
  const firstDays = DateUtil.getDateRange({
    start: date(minDate).startOf(DateUnit.MONTH),
    end: date(maxDate),
    unit: DateUnit.MONTH,
  });
  return firstDays.map((firstDay) => ({
    title: date(firstDay).format('MMMM YYYY'),
    weeks: listWeeks(firstDay),
  }));
}

function listWeeks(firstDay: string) {
  const start = date(firstDay);
  const end = date(firstDay).add(1, DateUnit.MONTH).subtract(1, DateUnit.DAY);
  const days = DateUtil.getDateRange({ start, end });
  const placesBefore = start.get(DateUnit.DAY);
  return Array.from({ length: Math.ceil((placesBefore + days.length) / 7) }, (_, week) =>
    Array.from({ length: 7 }, (_, weekday) => days[week * 7 + weekday - placesBefore] ?? ''),
  );
}
