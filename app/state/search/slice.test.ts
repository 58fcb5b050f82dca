/*
 * Checks how the search reducer builds its first state, applies updates and restores saved
 * searches. The first three tests call the reducer as a plain function on the same initial state,
 * so they do not depend on each other. The last test needs a store and AsyncStorage, because saved
 * searches arrive only when redux-persist rehydrates the state.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { persistStore } from 'redux-persist';
import { getHotelDay, getNextDate } from '#/lib/utils/dates';
import { openStore } from '#test/store';
import { searchReducer, updateGuests, updateLastSearchData, updateSearchCardData } from './slice';

const start = searchReducer(undefined, { type: 'start' });

test('a search starts with tonight', () => {
  const checkIn = getHotelDay();
  const stay = { checkIn, checkOut: getNextDate(checkIn), guests: null };
  expect(start.lastSearchedData).toEqual(stay);
  expect(start.searchCardData).toMatchObject({ ...stay, cardSearchTitle: '' });
});

test('updates single fields of the card, but replaces the whole last search', () => {
  const card = searchReducer(start, updateSearchCardData({ withCheckout: true })).searchCardData;
  expect(card).toEqual({ ...start.searchCardData, withCheckout: true });

  const linked = searchReducer(start, updateLastSearchData({ filterObject: { sort: 'distance' } }));
  // Starts from the state that already has a filter, so a merge instead of a replacement would
  // leave `filterObject` in the result.
  const { lastSearchedData } = searchReducer(linked, updateLastSearchData({ guests: 2 }));
  expect(lastSearchedData).toEqual({ guests: 2 });
});

test('changes the guests of the card and of the last search', () => {
  const { lastSearchedData, searchCardData } = searchReducer(start, updateGuests(3));
  expect(searchCardData).toEqual({ ...start.searchCardData, guests: 3 });
  expect(lastSearchedData).toEqual({ ...start.lastSearchedData, guests: 3 });
});

test('restores recent searches, except for those without a readable title', async () => {
  const goa = { cardSearchTitle: 'Goa', guests: 2 };
  // The first title is an object, so the whole search is dropped. In the second search only the
  // optional city is unreadable, so just that field goes and `data` stays as an empty object.
  const stored = [{ cardSearchTitle: { en: 'Puri' } }, { ...goa, data: { city: {} } }];
  // redux-persist encodes each field on its own and then the record around them, so the list is
  // encoded twice.
  const record = { recentSearches: JSON.stringify(stored) };
  await AsyncStorage.setItem('persist:searchProduct', JSON.stringify(record));
  const { store } = openStore({ searchReducer });
  // The callback runs once the saved state has been restored. Without this wait, the list would
  // still be empty.
  await new Promise<void>((done) => void persistStore(store, null, done));
  expect(store.getState().searchReducer.recentSearches).toEqual([{ ...goa, data: {} }]);
});
