import { fireEvent, screen } from '@testing-library/react-native';
import { callDemoServer } from '#test/demoServer';
import { openStore } from '#test/store';
import { appReducer } from '#/state/app/slice';
import { homeReducer } from '#/state/home/slice';
import { profileReducer } from '#/state/profile/slice';
import { searchReducer } from '#/state/search/slice';
import { HomeScreen } from './HomeScreen';
import { watchFetchHomeData } from './saga';

const { steer } = callDemoServer();

test('whoever knows where to go can search, though the page could not be loaded', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
  await steer({ do: 'fail', match: 'home/details' });
  const reducers = { appReducer, homeReducer, profileReducer, searchReducer };
  openStore(reducers, watchFetchHomeData).drawScreen('Search', HomeScreen);
  await screen.findByText('Something went wrong, please try again');
  screen.getByRole('button', { name: 'search' });

  await steer({ do: 'clear' });
  fireEvent.press(screen.getByRole('button', { name: 'Refresh' }));
  await screen.findByText('Quick search');
  expect(screen.queryByText('Refresh')).toBeNull();
});
