import { getCalendars } from 'expo-localization';
import { DateFormat } from './FDate';

const uses24HourClock = getCalendars()[0].uses24hourClock ?? false;

/** Whether the device shows a 12- or a 24-hour clock, as it did when the app started. */
export const DeviceTimeFormat = {
  is24Hour: () => uses24HourClock,

  getFormat: () => (uses24HourClock ? DateFormat.TIME_FORMAT_24 : DateFormat.TIME_FORMAT_12),

  /** Times on screen keep one form until the next start, so there is nothing to update. */
  updateStatus() {},
};
