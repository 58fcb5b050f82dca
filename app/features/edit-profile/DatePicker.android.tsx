import DateTimePicker from '@react-native-community/datetimepicker';
import { date, DateFormat } from '@tarvilo/base';
import { type DatePickerProps } from './datePicker.types';

/** The phone's own dialog, for a day that has been. */
export function DatePicker({ value, onConfirm, onCancel }: DatePickerProps) {
  return (
    <DateTimePicker
      mode="date"
      value={(value ? date(value, DateFormat.API_FORMAT) : date()).toDate()}
      maximumDate={new Date()}
      onValueChange={(_, picked) => onConfirm(date(picked).format(DateFormat.API_FORMAT))}
      onDismiss={onCancel}
    />
  );
}
