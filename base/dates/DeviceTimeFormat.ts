import { getCalendars } from 'expo-localization';
import { DateFormat } from './FDate';

let uses24HourClock: boolean | undefined;

/**
 * Asks the device only when the app first shows a time. The call is slow in browsers, and the first
 * screen shows no time.
 */
const is24Hour = () => (uses24HourClock ??= getCalendars()[0].uses24hourClock ?? false);

/** Whether the device used a 12-hour or a 24-hour clock when the app first showed a time. */
export const DeviceTimeFormat = {
  is24Hour,

  getFormat: () => (is24Hour() ? DateFormat.TIME_FORMAT_24 : DateFormat.TIME_FORMAT_12),

  /** Does nothing: the app keeps its time format until the next start. */
  updateStatus() {},
};
