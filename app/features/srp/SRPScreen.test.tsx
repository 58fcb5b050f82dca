/*
 * Runs the results page with its slices and sagas against the demo server. `openResults` fills the
 * store and draws the page, and the tests then work through the texts and buttons that a guest
 * would use. The expected counts, such as 14 or 32 results, depend on the data of that server.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Utils } from '#/core/constants';
import { appReducer } from '#/state/app/slice';
import { dataFetchingSucceeded, homeReducer } from '#/state/home/slice';
import { profileReducer } from '#/state/profile/slice';
import { searchReducer, updateLastSearchData, updateSearchData } from '#/state/search/slice';
import { ProductSearchType } from '#/state/search/types';
import { callDemoServer } from '#test/demoServer';
import { openStore } from '#test/store';
import { searchWatcher } from '../search';
import { watchFetchSRPData } from './saga';
import { srpReducer, updateSRPFilter } from './slice';
import SRPScreen from './SRPScreen';

// The tests have no screen size, so the real list would render no hotels.
jest.mock('@shopify/flash-list', () => ({
  FlashList: jest.requireActual('react-native').FlatList,
}));

const { steer } = callDemoServer();
const reducers = { appReducer, homeReducer, profileReducer, searchReducer, srpReducer };

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
});

/**
 * Dispatches the search before it draws the page, because the page loads its hotels on mount.
 * Without a `city` no search is dispatched, so the page has no place to search in. Kesarpur is the
 * city that the tests can press as a suggestion.
 */
function openResults(city?: string) {
  const { store, drawScreen } = openStore(reducers, searchWatcher, watchFetchSRPData);
  const cities = [{ name: 'Kesarpur' }];
  store.dispatch(dataFetchingSucceeded({ quickSearch: { cities } }));
  const { QUICK } = ProductSearchType;
  if (city) store.dispatch(updateSearchData({ type: QUICK, _city: { city }, updateRecent: true }));
  drawScreen('Srp', SRPScreen);
  return { store };
}

/**
 * `getByRole` throws if there is no such button, so a press also checks that the button is
 * offered.
 */
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('if a city has no hotels, other cities are offered', async () => {
  openResults('Tarangpur');
  await screen.findByText(/^We are yet to launch in/);
  press('Kesarpur');
  await screen.findByText('Found 14 results');
});

test('a search that failed shows the reason, and can be repeated or changed', async () => {
  const fail = (message: string) => steer({ do: 'fail', match: 'search/details', message });
  // The fault has to be in place before the page opens and sends its first search.
  await fail('The line is busy.');
  openResults('Madhuvanta');
  await screen.findByText('The line is busy.');
  // A failed search says nothing about the city, so the page must not suggest other cities as it
  // does for a city without hotels.
  expect(screen.queryByText('Kesarpur')).toBeNull();

  await steer({ do: 'clear' });
  // This failure comes with status 416, and after it the page has to offer other dates.
  await steer({
    do: 'fail',
    match: 'search/details',
    status: 416,
    message: 'These days are gone.',
  });
  press('Try again');
  await screen.findByText('These days are gone.');
  press('Change dates');
  await screen.findByText('Apply dates');
});

test('a search without a place asks for one', async () => {
  const { store } = openResults();
  // A link to a brand has no place either.
  act(
    () => void store.dispatch(updateLastSearchData({ filterObject: { brandType: ['tarvilo'] } })),
  );
  // The city search opens without a press, because the page starts with that part of the search
  // when its state is `noPlace`.
  await screen.findByPlaceholderText(/^Enter city/);
  press('Go back');
  fireEvent.press(screen.getByLabelText('Close the search', { includeHiddenElements: true }));
  // Once the layer is closed, it must stay closed and leave the prompt and the suggested cities
  // within reach.
  screen.getByText('Search for a city, locality, or landmark');
  press('Kesarpur');
  await screen.findByText(/^Found \d+ results/);
});

test('if the filters of a link leave no hotels, they can be cleared', async () => {
  const { store } = openResults('Madhuvanta');
  await screen.findByText('Found 32 results');
  const search = store.getState().searchReducer.lastSearchedData;
  act(() => {
    // Spreading the last search keeps its place, so the filter alone is to blame for the empty
    // result.
    store.dispatch(updateLastSearchData({ ...search, filterObject: { brandType: ['None'] } }));
  });
  await screen.findByText('No hotel matches your filters.');
  press('Clear filters');
  await screen.findByText('Found 32 results');
});

test('if the position cannot be read, the hotels and their order stay', async () => {
  // `null` stands for a position that could not be read.
  jest.spyOn(Utils, 'currentLocationLtln').mockResolvedValue(null);
  const { store } = openResults('Madhuvanta');
  await screen.findByText('Found 32 results');
  const { filterData } = store.getState().srpReducer;
  // Picks a sort order first, so that the test can notice if the failed attempt changes it.
  act(() => void store.dispatch(updateSRPFilter({ ...filterData, sortOrder: 'price_asc' })));
  press('Near you');
  // The loader must be off again before the results and their order are compared.
  await waitFor(() => expect(store.getState().appReducer.fullScreenLoader).toBe(false));
  screen.getByText('Found 32 results');
  expect(store.getState().srpReducer.filterData?.sortOrder).toBe('price_asc');
});
