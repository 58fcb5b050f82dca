/*
 * Fixes the clock at 01:30 on 1 April and checks that a changed grace hour reaches a calendar that
 * is already drawn.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { CalendarComponent } from './CalendarComponent';

test('last night can be chosen as soon as the grace hour is known', () => {
  jest.useFakeTimers({ now: new Date('2026-04-01T01:30+05:30') });
  const draw = (graceHour: number) => (
    <CalendarComponent
      startDate="2026-04-01"
      gracePeriodTime={graceHour}
      calendarDaysLimit={365}
      handleUpdateDataOfSheet={jest.fn()}
      handleClose={jest.fn()}
    />
  );
  render(draw(0));
  expect(screen.queryByRole('button', { name: 'Tuesday, 31 March 2026' })).toBeNull();

  // 01:30 is before 6, so the night of 31 March can still be booked and becomes the earliest day.
  screen.rerender(draw(6));
  fireEvent.press(screen.getByRole('button', { name: 'Tuesday, 31 March 2026' }));
  screen.getByRole('button', { name: 'Check-in, Tue, 31 Mar' });
  screen.getByRole('button', { name: 'Check-out, Select a date' });
});
