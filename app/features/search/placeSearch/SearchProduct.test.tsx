/*
 * Tests the place search as a guest uses it: type, wait for rows, press one. The page runs with
 * the app's reducers and saga, and the demo server answers the searches. The device position,
 * navigation, toasts and alerts are replaced where a test needs it. The tests then check the
 * screen, the store and the callbacks, both for a normal search and for the start of directions.
 */
import { Toast } from '@tarvilo/base';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { type ComponentProps } from 'react';
import { Alert } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { readPosition } from '#/lib/services/position';
import { appReducer } from '#/state/app/slice';
import { homeReducer, updateCitiesData } from '#/state/home/slice';
import { profileReducer } from '#/state/profile/slice';
import { pdpReducer } from '#/state/property/slice';
import { searchReducer, updateRecentSearches } from '#/state/search/slice';
import { ProductSearchType } from '#/state/search/types';
import { findPlacesInDemo } from '#test/demoServer';
import { holdNextAnswer } from '#test/holdNextAnswer';
import { openStore } from '#test/store';
import { searchWatcher } from '../saga';
import { SearchProduct } from './SearchProduct';

// Jest moves this call above the imports, so the page gets the mock too. Each test that needs a
// position sets the answer itself.
jest.mock('#/lib/services/position', () => ({ readPosition: jest.fn() }));

/**
 * Changes how the demo server answers, for example as if offline, until it is told to clear that.
 */
const steer = findPlacesInDemo();
const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation();
const push = jest.spyOn(NavigationService, 'push').mockImplementation();
const reducers = { appReducer, homeReducer, pdpReducer, profileReducer, searchReducer };

beforeEach(() => {
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockReturnValue();
  jest.spyOn(Toast, 'show').mockImplementation();
  navigate.mockClear();
});

/**
 * Renders the opened page and returns what a choice can affect. The given props come last, so they
 * win over the defaults.
 */
function open(props: Partial<ComponentProps<typeof SearchProduct>> = {}) {
  const { store, draw } = openStore(reducers, searchWatcher);
  const handleClose = jest.fn();
  draw(<SearchProduct open handleClose={handleClose} {...props} />);
  return { store, handleClose };
}

/**
 * The label of the field begins with "Enter" in both kinds of search.
 */
const type = (text: string) => fireEvent.changeText(screen.getByLabelText(/^Enter/), text);
/**
 * Waits for the button, because many rows appear only after an answer. The async `act` also lets
 * the promises that the press starts go on before the next check.
 */
async function press(name: string | RegExp) {
  const button = await screen.findByRole('button', { name });
  await act(async () => fireEvent.press(button));
}

test('a late answer to an earlier text does not replace the newest places', async () => {
  open();
  // Has to come before the text is typed, so that the answer for "lotus" is the one held back.
  const answer = holdNextAnswer();
  // The app caches answers, so no other test may search for this text.
  type('lotus');
  await answer.isAskedFor();
  type('moti');
  await screen.findByText('Moti Bazaar, Madhuvanta');
  // The old answer comes only now, when the newer places are already visible. This is the moment
  // at which it could replace them.
  await answer.comes();
  expect(screen.queryByText(/^Lotus/)).toBeNull();
  expect(screen.queryByLabelText('Loading')).toBeNull();
});

test('without a connection the places for the first letters stay, and the guest can try again', async () => {
  open();
  type('lake');
  await screen.findByText('Lake Parade, Madhuvanta');
  // Only the requests for suggestions fail from here on.
  await steer({ do: 'offline', match: 'auto-suggest' });
  type('lake p');
  await screen.findByText('Please ensure you have internet connectivity.');
  // "lake p" continues "lake", so the earlier places still fit and stay beside the message.
  screen.getByText('Lake Parade, Madhuvanta');
  expect(screen.queryByLabelText('Loading')).toBeNull();
  type('chandan');
  // "chandan" does not continue the earlier text, so the old places have to go at once, before any
  // answer.
  expect(screen.queryByText('Lake Parade, Madhuvanta')).toBeNull();
  await screen.findByText('Please ensure you have internet connectivity.');

  await steer({ do: 'clear' });
  // Nothing is typed here. The button itself has to repeat the search for "chandan".
  await press('Try again');
  await screen.findByText('Chandan Gate, Madhuvanta');
  expect(screen.queryByText('Try again')).toBeNull();

  // A space alone counts as an empty field, so the places of the last search disappear without a
  // request having to finish.
  type(' ');
  expect(screen.queryByRole('alert')).toBeNull();
  expect(screen.queryByText(/^Chandan/)).toBeNull();
});

test.each([null, 'Property'])('a row of kind %s without a link counts as a place', async (enty) => {
  const { store } = open();
  // There is no `turl`, unlike in the hotel below. So even the kind "Property" must not be treated
  // as a hotel.
  const suggestions = [{ description: 'Old Harbour', enty }];
  const answer = Response.json({ response: true, suggestions });
  // Replaces one answer only. Later requests reach the demo server again.
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(answer);
  type('harbour');
  await press('Old Harbour');
  expect(store.getState().searchReducer.searchCardData.type).toBe(TAS);
});

/**
 * The test above can use these names, because its body runs after the whole module has loaded. The
 * tables of test.each are evaluated at once, so those that need the names must stay below this
 * line.
 */
const { CITY, GAS, PROPERTY, TAS } = ProductSearchType;

/**
 * A recent search as the store keeps it. The dates are in 2099, so they are still in the future
 * whenever the tests run.
 */
const hotel = {
  cardSearchTitle: 'Tarvilo Amrai House',
  checkIn: '2099-08-14',
  checkOut: '2099-08-16',
  displayCheckIn: 'Fri, 14 Aug',
  displayCheckOut: 'Sun, 16 Aug',
  guests: 2,
  type: PROPERTY,
  data: {
    enty: 'Property',
    description: 'Tarvilo Amrai House',
    turl: '/hotels-in-madhuvanta/tarvilo-amrai-house.html',
  },
};

// The first two cases type the same text, and its answer has both a place and a hotel. Only the
// pressed row decides on the type.
test.each([
  [
    'a place',
    'amrai',
    'Amrai Bagh, Madhuvanta, Locality',
    TAS,
    { as_query: 'amrai', locality: 'Amrai Bagh' },
  ],
  [
    'a hotel',
    'amrai',
    'Tarvilo Amrai House, Amrai Bagh, Madhuvanta',
    PROPERTY,
    { description: 'Tarvilo Amrai House' },
  ],
  ['a place of Google', 'peacock', /^Peacock/, GAS, { city: 'Madhuvanta', latitude: 26.9312 }],
])('%s becomes the current place when the guest picks it', async (_, text, name, kind, data) => {
  const { store, handleClose } = open();
  type(text);
  await press(name);
  expect(handleClose).toHaveBeenCalled();
  // The page closes at once, but the place may reach the store later, for example when its
  // coordinates have to be fetched first.
  await waitFor(() =>
    expect(store.getState().searchReducer.searchCardData).toMatchObject({ type: kind, data }),
  );
  // Google's label has to be visible with its own places, and must be missing with the others.
  expect(!!screen.queryByLabelText('Google')).toBe(kind === GAS);
});

test('recent searches and cities show while the field is empty', async () => {
  const { store, handleClose } = open();
  const city = { id: '1', name: 'Suryanagar', lat: 12.9, lon: 77.5, hotels: 0 };
  // The page is already on the screen, so the new state has to arrive inside `act`. The second
  // search has only a title, which must be enough for a row.
  act(() => {
    store.dispatch(updateRecentSearches([hotel, { cardSearchTitle: 'Goa' }]));
    store.dispatch(updateCitiesData({ popularCities: [{ ...city, hotels: 128 }], allCities: [] }));
  });
  screen.getByText('Fri, 14 Aug - Sun, 16 Aug, 2 Guests');
  // The list of all cities is empty, so its heading must be missing too.
  expect(screen.queryByText('All cities')).toBeNull();

  type('lake');
  await screen.findByText('Lake Parade, Madhuvanta');
  expect(screen.queryByText('Popular cities')).toBeNull();
  // Clearing the field brings the lists back, so the city can then be pressed.
  await press('Clear');
  await press('Suryanagar, 128 hotels');
  expect(store.getState().searchReducer.searchCardData.type).toBe(CITY);
  expect(handleClose).toHaveBeenCalled();
});

test("a recent search for a hotel closes the open layers and opens the hotel's page", async () => {
  const closeAllModal = jest.fn();
  const { store } = open({ closeAllModal });
  act(() => void store.dispatch(updateRecentSearches([hotel])));
  // The label goes on with the dates and guests, so only its start is matched.
  await press(/^Tarvilo Amrai House/);
  // City and hotel name come from the two parts of the link, without "hotels-in-" and ".html".
  expect(store.getState().pdpReducer.currentPDP.itemData).toEqual({
    name: 'Tarvilo Amrai House',
    url: '/hotels-in-madhuvanta/tarvilo-amrai-house.html',
    city: 'madhuvanta',
    hotelName: 'tarvilo-amrai-house',
  });
  expect(store.getState().searchReducer.lastSearchedData).toMatchObject({ checkIn: '2099-08-14' });
  expect(closeAllModal).toHaveBeenCalled();
  expect(push).toHaveBeenCalledWith('PDP', undefined);
});

// The empty text of the last case leaves the field as it was, so the row for the guest's own
// position is still there.
test.each([
  ['a place', 'amrai', 'Amrai Bagh, Madhuvanta, Locality', 'Amrai Bagh, Madhuvanta'],
  ['a place of Google', 'peacock', /^Peacock/, 'Peacock Garden'],
  ["the guest's position", '', 'Your location', 'Your location'],
])('directions to a hotel can start from %s', async (_, text, name, reported) => {
  jest.mocked(readPosition).mockResolvedValue({ latitude: 26.9, longitude: 75.7 });
  const setLocation = jest.fn();
  const { store, handleClose } = open({ isDirectionSearch: true, setLocation });
  type(text);
  await press(name);
  await waitFor(() => expect(handleClose).toHaveBeenCalled());
  // The positions of the places come from the demo server, so only their type is checked.
  const position = { latitude: expect.any(Number), longitude: expect.any(Number) };
  expect(setLocation).toHaveBeenCalledWith({ text: reported, ...position });
  // Choosing a starting point must not change the place of the hotel search.
  expect(store.getState().searchReducer.searchCardData.type).toBeUndefined();
});

test('if the position cannot be read, the page stays open', async () => {
  jest.mocked(readPosition).mockRejectedValue(new Error('Refused'));
  jest.spyOn(Alert, 'alert').mockImplementation();
  const { handleClose } = open({ isDirectionSearch: true });
  await press('Your location');
  // Wait for the alert first. Before the reading has failed, handleClose would not have been
  // called in any case, and the next check would prove nothing.
  await waitFor(() => expect(Alert.alert).toHaveBeenCalled());
  expect(handleClose).not.toHaveBeenCalled();
  expect(screen.queryByLabelText('Loading')).toBeNull();
});
