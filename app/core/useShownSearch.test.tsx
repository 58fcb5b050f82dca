/*
 * Opens the app with a small list page and records when that page would load its hotels. The
 * searches are changed through the real store while the page is in front, covered by another page,
 * or open as a new day starts.
 */
import { act } from '@testing-library/react-native';
import { useEffect } from 'react';
import { AppState } from 'react-native';
import {
  updateGuests,
  updateLastSearchData,
  updateRecentSearches,
  updateSearchCardData,
} from '#/state/search/slice';
import { getFirstBookableDay } from '#/state/search/stay';
import { store } from '#/state/store/storeRef';
import { followDays } from './launch/followDays';
import { NavigationService, SCREENS } from './navigation';
import { openApp } from './navigation/testApp';
import { useShownSearch } from './useShownSearch';

const list = jest.fn();

function List() {
  const { search, isPlacePicked } = useShownSearch();
  // Runs again only if the search object or the flag changes, as a loading effect would. So a call
  // to `list` stands for one load.
  useEffect(() => {
    list(search.guests, isPlacePicked);
  }, [search, isPlacePicked]);
  return null;
}

beforeEach(() => list.mockClear());
afterEach(() => jest.useRealTimers());

const searchFor = (guests: number, place?: object) =>
  act(() => {
    const { lastSearchedData } = store.getState().searchReducer;
    // Without a place, the same `data` object is passed on. The hook compares it by identity, so
    // it sees no newly picked place.
    const data = place ?? lastSearchedData.data;
    store.dispatch(updateLastSearchData({ ...lastSearchedData, data, guests }));
  });

test('a list follows the search, and stays if the search is the same when the guest returns', () => {
  openApp({ [SCREENS.SRP]: List });
  act(() => void store.dispatch(updateGuests(2)));
  act(() => NavigationService.push(SCREENS.SRP));
  searchFor(2, { city: 'Goa' });
  searchFor(3);
  expect(list.mock.calls).toEqual([
    [2, false],
    [2, true],
    [3, false],
  ]);

  list.mockClear();
  act(() => NavigationService.push(SCREENS.PDP));
  searchFor(4);
  // The guests go from 3 to 4 and back while the page is covered. The place is a new object with
  // equal content, so the search counts as unchanged.
  searchFor(3, { city: 'Goa' });
  act(() => NavigationService.goBack());
  expect(list).not.toHaveBeenCalled();

  act(() => NavigationService.push(SCREENS.PDP));
  searchFor(4);
  expect(list).not.toHaveBeenCalled();
  act(() => NavigationService.goBack());
  // The flag is false because a change found on returning to the page never counts as picking a
  // place.
  expect(list.mock.calls).toEqual([[4, false]]);
});

test('when a new day starts, lists and searches move on to today', () => {
  // Must precede the code that registers listeners, so that the test can call them itself below.
  const listen = jest.spyOn(AppState, 'addEventListener');
  jest.useFakeTimers({ now: new Date('2099-03-01T22:00+05:30') });
  openApp({ [SCREENS.SRP]: List });
  const stay = { checkIn: '2099-03-01', checkOut: '2099-03-02', guests: 2 };
  act(() => void store.dispatch(updateLastSearchData(stay)));
  act(() => void store.dispatch(updateSearchCardData(stay)));
  act(() => void store.dispatch(updateRecentSearches([stay])));
  act(() => NavigationService.push(SCREENS.SRP));
  // Forgets the load from opening the page, so that only the one caused by the new day is counted.
  list.mockClear();

  followDays();
  jest.setSystemTime(new Date('2099-03-02T10:00+05:30'));
  act(() => listen.mock.calls.forEach(([, tell]) => tell('active')));
  expect(list.mock.calls).toEqual([[2, false]]);
  const { lastSearchedData, recentSearches, searchCardData } = store.getState().searchReducer;
  for (const search of [lastSearchedData, searchCardData, ...recentSearches]) {
    expect(search.checkIn).toBe(getFirstBookableDay());
  }
});
