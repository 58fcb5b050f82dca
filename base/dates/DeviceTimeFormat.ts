import { getCalendars } from 'expo-localization';
import { DateFormat } from './FDate';

let uses24HourClock: boolean | undefined;

/** Browsers take long to answer, and the first screen shows no time. */
const is24Hour = () => (uses24HourClock ??= getCalendars()[0].uses24hourClock ?? false);

/** Whether the device shows a 12- or a 24-hour clock, as it did when a time was first shown. */
export const DeviceTimeFormat = {
  is24Hour,

  getFormat: () => (is24Hour() ? DateFormat.TIME_FORMAT_24 : DateFormat.TIME_FORMAT_12),

  /** Times on screen keep one form until the next start, so there is nothing to update. */
  updateStatus() {},
};
