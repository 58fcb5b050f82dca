/*
 * Turns dates and times into the texts that screens and the API use, and back from one pattern to
 * another. Values are read by date(), which gives a fresh FDate, and are then formatted. Missing
 * input is mostly caught before parsing and gives an empty text or null. The default time patterns
 * come from DeviceTimeFormat, so the first such call also settles the clock format of the app.
 */
import { DeviceTimeFormat } from './DeviceTimeFormat';
import { date, DateFormat, DateUnit, type DateValue, type FDate, type Inclusivity } from './FDate';

/**
 * Both ends are optional in the type, but getDateRange throws without them.
 */
type DateRange = {
  start?: FDate;
  end?: FDate;
  step?: number;
  unit?: DateUnit;
  dateFormat?: string;
  d?: Inclusivity;
};

export const DateUtil = {
  formattedDate(value: DateValue, pattern: string = DateFormat.DD_MMM_YY) {
    return value ? date(value).format(pattern) : '';
  },

  formattedTime(
    time: string | null | undefined,
    parsePattern: string = DateFormat.TIME_FORMAT_12,
    pattern: string = DeviceTimeFormat.getFormat(),
  ) {
    return time ? date(time, parsePattern).format(pattern) : '';
  },

  // An omitted value means today, whereas null gives an invalid date and so an empty text.
  getApiDateFormat(value?: DateValue, withoutDay = false) {
    return date(value).format(
      withoutDay ? DateFormat.API_FORMAT_WITHOUT_DAY : DateFormat.API_FORMAT,
    );
  },

  // Reads the device's clock format by default, unlike formattedTime, which expects a 12-hour
  // text.
  getApiTimeFormat(
    time: string | null | undefined,
    parsePattern: string = DeviceTimeFormat.getFormat(),
  ) {
    return time ? date(time, parsePattern).format(DateFormat.API_TIME_FORMAT) : null;
  },

  /**
   * Returns a time stamp in India's time zone, because the hotels are there. The device may have
   * another time zone.
   */
  getTimeStamp(
    day?: string | null,
    dayPattern?: string | null,
    time?: string | null,
    timePattern?: string | null,
    isNextDay = false,
  ) {
    // An empty text counts as missing too, so no half-filled date is parsed.
    if (!day || !dayPattern || !time || !timePattern) return null;
    return date(`${day} ${time}`, `${dayPattern} ${timePattern}`)
      .add(isNextDay ? 1 : 0, DateUnit.DAY)
      .utcOffset('+05:30', true)
      .format();
  },

  /** The dates from `start` to `end` as texts. */
  getDateRange({
    start,
    end,
    step = 1,
    unit = DateUnit.DAY,
    dateFormat = DateFormat.API_FORMAT,
    d = '[]',
  }: DateRange) {
    if (!start || !end) {
      throw new Error('Please enter a start and end date to calculate the range');
    }
    const dates: string[] = [];
    // The cursor is a clone because add changes the object itself. The step must move it forward:
    // with 0 the loop would not end.
    for (const cursor = start.clone(); cursor.isSameOrBefore(end); cursor.add(step, unit)) {
      // The loop includes both ends, so this check is what applies open ends: from 1 to 7 August
      // with step 3 and '[)', the 7th is reached but not listed.
      if (cursor.isBetween(start, end, unit, d)) dates.push(cursor.format(dateFormat));
    }
    return dates;
  },
};
