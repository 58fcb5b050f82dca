import { fireEvent, render, screen, within } from '@testing-library/react-native';
import CountryList from './CountryList';

test.each([
  ['ind', ['Indonesia', 'India', 'British Indian Ocean Territory']],
  ['IND', ['Indonesia', 'India', 'British Indian Ocean Territory']],
  ['in ', ['Virgin Islands, British', 'Virgin Islands, U.S.']],
  ['+91', []],
])('%j lists %j', (text, names) => {
  render(<CountryList />);
  fireEvent.changeText(screen.getByLabelText('Search'), text);

  const rows = screen.queryAllByRole('button');
  expect(rows).toHaveLength(names.length);
  names.forEach((name, index) => within(rows[index]!).getByText(name));
});

test('a press on a row selects its country', () => {
  const onSelect = jest.fn();
  render(<CountryList onCountryCodeSelect={onSelect} />);
  fireEvent.changeText(screen.getByLabelText('Search'), 'cayman');
  fireEvent.press(screen.getByRole('button', { name: 'Cayman Islands' }));

  expect(onSelect).toHaveBeenCalledWith({
    code: 'KY',
    countryCode: '+1',
    country: 'Cayman Islands',
  });
});
