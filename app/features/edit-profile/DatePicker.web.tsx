import { date, DateFormat } from '@tarvilo/base';
import { useState } from 'react';
import { Color, DP } from '#/core/constants';
import { type DatePickerProps } from './datePicker.types';
import { DayDialog } from './DayDialog';
import { startDay } from './startDay';

const EARLIEST = '1900-01-01';

/**
 * Adds the century if the guest has typed only two digits for the year. Returns the latest such
 * date that is not in the future.
 */
const readYear = (day: string, today: string) =>
  day.startsWith('00')
    ? ['20', '19'].map((century) => century + day.slice(2)).find((past) => past <= today)!
    : day;

/** The browser's own date field. It uses the same date format as the server. */
export function DatePicker({ label, value, onConfirm, onCancel }: DatePickerProps) {
  const today = date().format(DateFormat.API_FORMAT);
  const [day, setDay] = useState(() => date(startDay(value)).format(DateFormat.API_FORMAT));
  const [isFocused, setIsFocused] = useState(true);
  const meant = readYear(day, today);
  const isFine = meant >= EARLIEST && meant <= today;
  return (
    <DayDialog
      label={label}
      onConfirm={isFine ? () => onConfirm(meant) : undefined}
      onCancel={onCancel}
    >
      <input
        type="date"
        aria-label={label}
        autoFocus
        value={day}
        min={EARLIEST}
        max={today}
        onChange={({ target }) => setDay(target.value)}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        style={{
          padding: DP._12,
          border: `1px solid ${isFocused ? Color.DODGER_BLUE : Color.GREY_9B}`,
          borderRadius: DP._4,
          outline: 'none',
          font: '16px Roboto-Regular',
        }}
      />
    </DayDialog>
  );
}
