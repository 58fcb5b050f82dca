import { act, fireEvent, screen } from '@testing-library/react-native';
import { NetworkLayer } from '@tarvilo/base';
import { callDemoServer } from '#test/demoServer';
import { openStore } from '#test/store';
import { appReducer } from '#/state/app/slice';
import { fetchHomeData, homeReducer } from '#/state/home/slice';
import { profileReducer, toggleLoggedIn } from '#/state/profile/slice';
import { searchReducer } from '#/state/search/slice';
import { HomeScreen } from './HomeScreen';
import { watchFetchHomeData } from './saga';

const { steer } = callDemoServer();

test.each([
  ['no answer', () => steer({ do: 'fail', match: 'home/details' })],
  ['an empty answer', () => jest.spyOn(NetworkLayer, 'get').mockResolvedValueOnce({ data: null })],
])('%s leaves the search, and a way to the page', async (_, spoil) => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
  await spoil();
  const reducers = { appReducer, homeReducer, profileReducer, searchReducer };
  openStore(reducers, watchFetchHomeData).drawScreen('Search', HomeScreen);
  await screen.findByText('Something went wrong, please try again');
  screen.getByRole('button', { name: 'search' });

  await steer({ do: 'clear' });
  fireEvent.press(screen.getByRole('button', { name: 'Refresh' }));
  await screen.findByText('Quick search');
  expect(screen.queryByText('Refresh')).toBeNull();
});

test('a session that ends takes the bookings along, and the page is composed anew', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  const reducers = { appReducer, homeReducer, profileReducer, searchReducer };
  const { actions, drawScreen, store } = openStore(reducers, watchFetchHomeData);
  store.dispatch(toggleLoggedIn(true));
  drawScreen('Search', HomeScreen);
  await screen.findByText('Quick search');
  const loads = () => actions.filter(fetchHomeData.match).length;
  expect(loads()).toBe(1);
  expect(screen.queryByTestId(/button-banner-homebannerSignup$/)).toBeNull();

  act(() => void store.dispatch(toggleLoggedIn(false)));
  expect(loads()).toBe(2);
  await screen.findByTestId(/button-banner-homebannerSignup$/);
});
