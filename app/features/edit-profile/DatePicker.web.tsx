import { date, DateFormat } from '@tarvilo/base';
import { useState } from 'react';
import { DP } from '#/core/constants';
import { type DatePickerProps } from './datePicker.types';
import { DayDialog } from './DayDialog';

/** The browser's own field for a day. It reads and writes days as the server does. */
export function DatePicker({ label, value, onConfirm, onCancel }: DatePickerProps) {
  const today = date().format(DateFormat.API_FORMAT);
  const [day, setDay] = useState(value || today);
  const isFine = !!day && day <= today;
  return (
    <DayDialog
      label={label}
      onConfirm={isFine ? () => onConfirm(day) : undefined}
      onCancel={onCancel}
    >
      <input
        type="date"
        aria-label={label}
        autoFocus
        value={day}
        max={today}
        onChange={({ target }) => setDay(target.value)}
        style={{ padding: DP._12, font: '16px Roboto-Regular' }}
      />
    </DayDialog>
  );
}
