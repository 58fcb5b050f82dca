import DateTimePicker from '@react-native-community/datetimepicker';
import { date, DateFormat } from '@tarvilo/base';
import { useState } from 'react';
import { type DatePickerProps } from './datePicker.types';
import { DayDialog } from './DayDialog';

/** The phone draws the calendar, and leaves the dialog around it to the app. */
export function DatePicker({ label, value, onConfirm, onCancel }: DatePickerProps) {
  const [day, setDay] = useState(() =>
    (value ? date(value, DateFormat.API_FORMAT) : date()).toDate(),
  );
  return (
    <DayDialog
      label={label}
      onConfirm={() => onConfirm(date(day).format(DateFormat.API_FORMAT))}
      onCancel={onCancel}
    >
      <DateTimePicker
        mode="date"
        display="inline"
        value={day}
        maximumDate={new Date()}
        onValueChange={(_, picked) => setDay(picked)}
      />
    </DayDialog>
  );
}
