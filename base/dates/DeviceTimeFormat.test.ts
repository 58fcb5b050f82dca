/*
 * Checks that the clock format is fixed by the first read: each case reads it, flips the device
 * setting, calls updateStatus and expects the old format.
 */
import { DateFormat } from './FDate';

/**
 * Jest lets a hoisted mock factory use an outer variable only if its name starts with "mock".
 */
let mockClock: boolean | null;
jest.mock('expo-localization', () => ({
  getCalendars: () => [{ uses24hourClock: mockClock }],
}));

test.each([
  [true, DateFormat.TIME_FORMAT_24],
  [false, DateFormat.TIME_FORMAT_12],
  [null, DateFormat.TIME_FORMAT_12],
])('a device with the 24-hour setting %s keeps its time format', (atStart, format) => {
  mockClock = atStart;
  // The format is cached in the module, so each row needs its own copy.
  jest.isolateModules(() => {
    const { DeviceTimeFormat } = jest.requireActual('./DeviceTimeFormat');
    DeviceTimeFormat.getFormat();

    mockClock = !atStart;
    DeviceTimeFormat.updateStatus();

    expect(DeviceTimeFormat.getFormat()).toBe(format);
  });
});
