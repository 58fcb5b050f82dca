import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { date, DateFormat } from '@tarvilo/base';
import { useEffect, useEffectEvent } from 'react';
import { type DatePickerProps } from './datePicker.types';
import { startDay } from './startDay';

/**
 * Opens Android's own dialog for a date in the past. The dialog reports the date only when the
 * guest confirms it.
 */
export function DatePicker({ value, onConfirm, onCancel }: DatePickerProps) {
  const open = useEffectEvent(() =>
    DateTimePickerAndroid.open({
      mode: 'date',
      value: startDay(value),
      maximumDate: new Date(),
      onValueChange: (_, picked) => onConfirm(date(picked).format(DateFormat.API_FORMAT)),
      onDismiss: onCancel,
    }),
  );

  useEffect(() => {
    open();
    return () => {
      DateTimePickerAndroid.dismiss('date');
    };
  }, []);

  return null;
}
