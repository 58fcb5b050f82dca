import { render, screen, userEvent } from '@testing-library/react-native';
import { PopularCityList } from './PopularCityList';
import { ZedoVederaVuZivo } from './ZedoVederaVuZivo';

test('"Near You" has a mark in place of a picture and reports its name as any city', async () => {
  const onPress = jest.fn();
  const popularCities = [
    { name: 'Near You', icon: 'near.png' },
    { name: 'near you', icon: 'town.png' },
  ];
  render(<PopularCityList popularCities={popularCities} onPress={onPress} />);
  expect(screen.getByTestId(/icon-quickCity-nearBy-0$/)).toBeTruthy();
  expect(screen.getByTestId(/image-quickCity-1$/, { includeHiddenElements: true })).toBeTruthy();

  await userEvent.press(screen.getByText('Near You'));
  expect(onPress.mock.calls).toEqual([['Near You']]);
});

test('a press on a brand hands out its record', async () => {
  const onPress = jest.fn();
  const data = [
    { title: 'Tarvilo', icon: '1.png', bullets: [{ icon: 'wifi.png', text: 'Fast Wi-Fi' }] },
    { title: 'Tarvmont', icon: '2.png', bullets: [] },
  ];
  render(<ZedoVederaVuZivo title="Our brands" data={data} onPress={onPress} />);
  await userEvent.press(screen.getByText('Fast Wi-Fi'));
  await userEvent.press(screen.getByText('Tarvmont'));
  expect(onPress.mock.calls).toEqual([[data[0]], [data[1]]]);
});
