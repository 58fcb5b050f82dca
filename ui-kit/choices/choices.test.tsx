/*
 * Checks who owns the choice in the two lists. The selector follows its `keySelected` prop, while
 * the radio group follows the taps. Both tests also put a null entry into the data, which must
 * neither crash the list nor appear as an option.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { RadioGroup } from './RadioGroup';
import { Selector } from './Selector';

const user = userEvent.setup();
/** The server can send null instead of an entry. */
const lost = null as never;
const marked = () => screen.queryAllByRole('radio', { checked: true });

test('a selector marks only the entry with the given key, whatever the user taps', async () => {
  const onItemSelect = jest.fn();
  // The keys 1 and '1' differ only in type, so a loose comparison would mark both entries and fail
  // the test.
  const data = [{ key: 1, value: 'One bed' }, { key: '1', value: 'Two beds' }, lost];
  render(<Selector title="Beds" data={data} keySelected="1" onItemSelect={onItemSelect} />);
  await user.press(screen.getByTestId('selector-0'));
  expect(onItemSelect).toHaveBeenCalledWith(data[0]);
  expect(marked()).toEqual([screen.getByTestId('selector-1')]);
});

test('a radio group keeps its own choice and reports every tap', async () => {
  const onItemSelect = jest.fn();
  const data = [
    { name: 'Popularity', value: 'popularity' },
    lost,
    { name: 'Price', value: 'price' },
  ];
  const group = (selectedVal: string) => (
    <RadioGroup data={data} selectedVal={selectedVal} onItemSelect={onItemSelect} />
  );
  render(group('popularity'));
  await user.press(screen.getByText('Price'));
  // The second tap hits the option that is already chosen and must be reported too.
  await user.press(screen.getByText('Price'));
  // Passes the initial value once more. The mark must stay on 'Price'.
  screen.rerender(group('popularity'));
  expect(marked()).toEqual([screen.getByRole('radio', { name: 'Price' })]);
  expect(onItemSelect.mock.calls).toEqual([['price'], ['price']]);
});
