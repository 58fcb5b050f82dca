import { render, screen } from '@testing-library/react-native';
import { DatePicker } from './DatePicker';

// The real modules need functions of the browser that do not exist in tests.
jest.mock('#/core/constants', () => ({ Color: {}, DP: {} }));
jest.mock('./DayDialog', () => ({ DayDialog: 'dialog' }));

test.each([
  ['the saved date, in the format of the field', '1990/05/07', '1990-05-07'],
  ['today if the saved date is malformed', '07/05/1990', undefined],
])('the field starts with %s', (_, saved, shown) => {
  render(<DatePicker label="Birthday" value={saved} onConfirm={() => {}} onCancel={() => {}} />);
  const { value, max: today } = screen.UNSAFE_getByProps({ type: 'date' }).props;
  expect(value).toBe(shown ?? today);
});
