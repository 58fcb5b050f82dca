/*
 * Renders both strips with mock handlers, presses their buttons as a guest would, and compares
 * which handlers were called.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { ETAFilterStrip } from './ETAFilterStrip';
import { SearchStrip } from './SearchStrip';

test('a chip opens its filter, and its cross only clears it', async () => {
  const onFilterTagPress = jest.fn();
  const clearTagFilter = jest.fn();
  render(
    <ETAFilterStrip
      quickLinks={[
        { key: 'locality', placeholder: 'Locality', value: 'Karol Bagh + 2' },
        { key: 'sortBy', placeholder: 'Sort', value: '' },
      ]}
      onFilterTagPress={onFilterTagPress}
      clearTagFilter={clearTagFilter}
      onPressFilterIcon={() => {}}
    />,
  );
  // Only the locality chip has a cross, because the value of the other one is empty. A second
  // match would make `getByRole` throw.
  await userEvent.press(screen.getByRole('button', { name: /^Clear/ }));
  expect(clearTagFilter.mock.calls).toEqual([['locality']]);
  expect(onFilterTagPress).not.toHaveBeenCalled();

  // These presses must follow the check above, because they call the handler that it expects to be
  // unused.
  await userEvent.press(screen.getByText('Karol Bagh + 2'));
  await userEvent.press(screen.getByText('Sort'));
  expect(onFilterTagPress.mock.calls).toEqual([['locality'], ['sortBy']]);
});

// Each name is the pill's label, a space and its text: "Guests" and 2 give "Guests 2".
test.each([
  ['Check-in Fri, 11 Aug', 'handleCheckInDatePress'],
  ['Check-out Sat, 12 Aug', 'handleCheckOutDatePress'],
  ['Guests 2', 'handleGuestPress'],
])('a press on "%s" only calls its own handler', async (name, callback) => {
  const handlers = {
    handleCheckInDatePress: jest.fn(),
    handleCheckOutDatePress: jest.fn(),
    handleGuestPress: jest.fn(),
  };
  render(
    <SearchStrip
      checkInDateFormatted="Fri, 11 Aug"
      checkOutDateFormatted="Sat, 12 Aug"
      guest={2}
      {...handlers}
    />,
  );
  await userEvent.press(screen.getByRole('button', { name }));
  // Collects every handler that was called, so the test also fails if a press reaches a second
  // one.
  const called = Object.entries(handlers).filter(([, handler]) => handler.mock.calls.length > 0);
  expect(called.map(([key]) => key)).toEqual([callback]);
});
