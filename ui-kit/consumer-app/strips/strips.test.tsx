import { render, screen, userEvent } from '@testing-library/react-native';
import { ETAFilterStrip } from './ETAFilterStrip';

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
  await userEvent.press(screen.getByRole('button', { name: /^Clear/ }));
  expect(clearTagFilter.mock.calls).toEqual([['locality']]);
  expect(onFilterTagPress).not.toHaveBeenCalled();

  await userEvent.press(screen.getByText('Karol Bagh + 2'));
  await userEvent.press(screen.getByText('Sort'));
  expect(onFilterTagPress.mock.calls).toEqual([['locality'], ['sortBy']]);
});
