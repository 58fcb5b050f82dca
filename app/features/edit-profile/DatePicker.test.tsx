import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { render } from '@testing-library/react-native';
import { DatePicker } from './DatePicker';

jest.mock('@react-native-community/datetimepicker', () => ({
  DateTimePickerAndroid: { open: jest.fn(), dismiss: jest.fn() },
}));

test('the dialog opens only once, even if the screen renders again', async () => {
  const onConfirm = jest.fn();
  const draw = () => (
    <DatePicker label="Birthday" onConfirm={(day) => onConfirm(day)} onCancel={() => {}} />
  );
  const { rerender, unmount } = await render(draw());
  await rerender(draw());

  const { open, dismiss } = jest.mocked(DateTimePickerAndroid);
  expect(open).toHaveBeenCalledTimes(1);
  const day = new Date(1990, 4, 7);
  const event = { nativeEvent: { timestamp: day.getTime(), utcOffset: 0 } };
  open.mock.calls[0]![0].onValueChange!(event, day);
  expect(onConfirm).toHaveBeenCalledWith('1990-05-07');

  await unmount();
  expect(dismiss).toHaveBeenCalledWith('date');
});

test('the dialog opens with today if the saved date is malformed', async () => {
  await render(
    <DatePicker label="Birthday" value="07/05/1990" onConfirm={() => {}} onCancel={() => {}} />,
  );
  const { value } = jest.mocked(DateTimePickerAndroid).open.mock.lastCall![0];
  expect(value.toDateString()).toBe(new Date().toDateString());
});
