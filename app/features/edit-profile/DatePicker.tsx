import DateTimePicker from '@react-native-community/datetimepicker';
import { date, DateFormat } from '@tarvilo/base';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type DatePickerProps } from './datePicker.types';
import { DayDialog, dialogPadding } from './DayDialog';
import { startDay } from './startDay';

/** iOS provides only the calendar, so the app puts a dialog around it. */
export function DatePicker({ label, value, onConfirm, onCancel }: DatePickerProps) {
  const [day, setDay] = useState(() => startDay(value));
  return (
    <DayDialog
      label={label}
      onConfirm={() => onConfirm(date(day).format(DateFormat.API_FORMAT))}
      onCancel={onCancel}
    >
      <View style={styles.calendar}>
        <DateTimePicker
          mode="date"
          display="inline"
          value={day}
          maximumDate={new Date()}
          onValueChange={(_, picked) => setDay(picked)}
          style={styles.days}
        />
      </View>
    </DayDialog>
  );
}

const styles = StyleSheet.create({
  // The calendar has its own margins. The negative margin removes the dialog's padding, because the
  // calendar needs the whole width on small phones.
  calendar: { alignItems: 'center', marginHorizontal: -dialogPadding },
  days: { maxWidth: '100%' },
});
