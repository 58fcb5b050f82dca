/*
 * Drives the saga through a store with a mocked network, whose requests stay open until a test
 * answers them. The tests dispatch actions as the page would, then check the queries in calls or
 * the state of srpReducer. Requests can be answered in another order than they were sent, which is
 * how outdated answers are simulated. The helpers share calls and page, which beforeEach sets
 * anew, and time passes only when a test advances the fake timers.
 */
import { ApiResponseError, NetworkLayer, Toast } from '@tarvilo/base';
import { fireEvent, screen } from '@testing-library/react-native';
import { type ReactElement } from 'react';
import { ApiError, ERROR_CONSTANTS } from '#/core/constants';
import { appReducer } from '#/state/app/slice';
import { profileReducer } from '#/state/profile/slice';
import { searchReducer, updateLastSearchData } from '#/state/search/slice';
import {
  type HotelSearchResult,
  ProductSearchType,
  type SearchCardRecord,
} from '#/state/search/types';
import { store } from '#/state/store/storeRef';
import { openStore } from '#test/store';
import { watchFetchSRPData } from './saga';
import {
  fetchSRPData,
  resetSRPData,
  srpReducer,
  updateFilters,
  updateSRPDataAfterFilteringWithDelay,
  updateSRPFilter,
} from './slice';
import { type SrpFetchFlags, type SrpFilters } from './types';

const reducers = { appReducer, profileReducer, searchReducer, srpReducer };

const policy = { id: 12, name: 'Couple friendly' };
/**
 * The expected queries send a locality by its name but a policy by its id. The ampersand in the
 * name would split the query if it were not encoded.
 */
const locality = { id: '', name: 'R & D Park' };
const price = { initialMinPrice: 900, initialMaxPrice: 5000, minPrice: 900, maxPrice: 5000 };
/**
 * With a choice, the price range counts as applied although maxPrice is still the initial one, as
 * it does after sorting by price. That is why the query in chosen contains maxPrice=5000.
 */
const choose = (isSelected: boolean): SrpFilters => ({
  policies: [{ ...policy, isSelected }],
  localities: [{ ...locality, isSelected }],
  sortOrder: isSelected ? 'price_asc' : null,
  price: { ...price, isFilterApplied: isSelected },
});

interface Call {
  query: string;
  answer: (reply: unknown) => void;
  fail: (error: unknown) => void;
}
/** Requests without an answer so far, the oldest first. */
let calls: Call[];
let page: ReturnType<typeof openStore>;

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
  calls = [];
  // The fixed start of the address is cut off, so that the tests compare only the parameters.
  jest.spyOn(NetworkLayer, 'get').mockImplementation(({ service }) => {
    const query = service.replace('consumer/v3/android/search/details?', '');
    return new Promise<never>((answer, fail) =>
      calls.push({ query, answer: answer as never, fail }),
    );
  });
  page = openStore(reducers, watchFetchSRPData);
});

/**
 * Lets the saga go on after a promise has settled, without running out the 500 ms of the debounce
 * or of applyFilters.
 */
const settle = () => jest.advanceTimersByTimeAsync(0);
const fetch = (flags: SrpFetchFlags) => store.dispatch(fetchSRPData(flags));
const count = (filters: SrpFilters) => store.dispatch(updateFilters(filters, jest.fn(), jest.fn()));
const readList = () => store.getState().srpReducer;

/**
 * The search must be in the store before the fetch, because the saga reads it from there. Since
 * others is spread last, it can replace the type or the whole place.
 */
function search(city: string, others: SearchCardRecord = {}) {
  const stay = { checkIn: '2026-08-14', checkOut: '2026-08-15', guests: 2 };
  const data = { city, latitude: 26.9, longitude: 75.7 };
  store.dispatch(updateLastSearchData({ ...stay, type: ProductSearchType.CITY, data, ...others }));
  fetch({ showFullScreenLoader: true, clearFilter: true });
}

/** Five hotels of a city. */
function pageOf(city: string, totalProperties = 15, firstId = 1) {
  // The ids run on from firstId: a firstId of 6 gives 6 to 10, which is the second page after 1 to
  // 5.
  const properties = [0, 1, 2, 3, 4].map(
    (place) => ({ id: firstId + place, city }) as HotelSearchResult,
  );
  return { data: { properties, totalProperties, filters: choose(false) } };
}

/**
 * Answers the oldest open request. Without one it does nothing, which the tests use where a
 * request may have been ignored.
 */
async function answer(reply: unknown) {
  calls.shift()?.answer(reply);
  await settle();
}

const stay = 'checkIn=2026-08-14&checkOut=2026-08-15&guests=2';
const place = 'city=Kesar%20%26%20Co&latitude=26.9&longitude=75.7';
const chosen = 'policies=12&localities=R%20%26%20D%20Park&sort=price_asc&maxPrice=5000';

// The columns are the title, the changes to the first search, the action under test and the query
// of the single request it should cause.
test.each<[string, SearchCardRecord, () => void, string]>([
  ['a new search', {}, () => search('Kesar & Co'), `${stay}&page=1&size=5&${place}`],
  [
    'a new search near the guest',
    {},
    () => search('Kesar & Co', { type: ProductSearchType.NEAR_YOU }),
    `${stay}&page=1&size=5&${place}&sort=distance&locationSearch=true`,
  ],
  ['the next page', {}, () => fetch({ getNextPage: true }), `${stay}&page=2&size=5&${place}`],
  [
    'nearby hotels, once many of the last ones are sold out',
    {},
    () => fetch({ getNextPage: true, searchNearby: true }),
    `${place}&sort=distance&${stay}&page=1&nearbySearch=true&size=5&excludedProperties=1,2,3,4,5`,
  ],
  [
    'the last of several quick choices on the filter sheet',
    {},
    () => {
      // Both choices fall within the 500 ms of the debounce, so only the second one leads to a
      // request.
      count(choose(false));
      count(choose(true));
    },
    `${stay}&${place}&page=1&size=5&${chosen}`,
  ],
  [
    'a choice on the filter sheet, in the same order as the next pages near the guest',
    { type: ProductSearchType.NEAR_YOU },
    () => count({ sortOrder: null, policies: [{ ...policy, isSelected: true }] }),
    `${stay}&${place}&page=1&size=5&sort=distance&policies=12&locationSearch=true`,
  ],
  [
    'the filters of a link',
    {},
    () => search('Kesar & Co', { filterObject: { localities: ['R & D Park'], maxPrice: '90%' } }),
    `${stay}&page=1&size=5&localities=R%20%26%20D%20Park&maxPrice=90%25&${place}`,
  ],
])('asks for %s', async (_, others, ask, query) => {
  search('Kesar & Co', others);
  // This answer takes the first request out of calls and fills the list with hotels 1 to 5. Hence
  // the next page is 2, and the nearby search excludes these five ids.
  await answer(pageOf('Kesar & Co'));
  ask();
  // Needed for the filter sheet, whose request waits for the debounce. The other requests are
  // already open by then.
  await jest.advanceTimersByTimeAsync(500);
  expect(calls.map((call) => call.query)).toEqual([query]);
});

const nextPage = () => fetch({ getNextPage: true });
const nearbyHotels = () => fetch({ getNextPage: true, searchNearby: true });
const newPlace = () => search('Nilambari');
const leave = () => store.dispatch(resetSRPData());
/**
 * The different city name shows later which hotels are in the list. No request is made here, as
 * the saga only waits 500 ms and then shows these hotels.
 */
const applyFilters = () => {
  const { properties } = pageOf('Kesar, filtered').data;
  const results = { filterData: choose(true), totalProperties: 7, properties };
  store.dispatch(updateSRPDataAfterFilteringWithDelay(results));
};

// The list is complete because the total of 5 equals the hotels received. The saga then turns to
// nearby hotels, but only if the search has surroundings.
test.each<[string, SearchCardRecord, string[]]>([
  ['for nearby hotels, page by page', {}, ['1', '2']],
  ['for nothing if the place has no position', { data: { city: 'Kesar' } }, []],
  ['for nothing in a search near the guest', { type: ProductSearchType.NEAR_YOU }, []],
])('at the end of a complete list the app asks %s', async (_, others, pages) => {
  search('Kesar', others);
  await answer(pageOf('Kesar', 5));
  const asked: unknown[] = [];
  for (let turn = 0; turn < 2; turn += 1) {
    nextPage();
    // A request for an ordinary page would add undefined here, so the comparison below fails for
    // it as well.
    asked.push(...calls.map(({ query }) => /page=(\d)&nearbySearch/.exec(query)?.[1]));
    await answer(pageOf('Kesar', 20));
  }
  expect(asked).toEqual(pages);
  expect(readList()).toMatchObject({ isLoading: false, isLoadingNearbyProperties: false });
});

test('an empty page ends the list, even if the server counts more hotels', async () => {
  search('Kesar');
  await answer(pageOf('Kesar', 6));
  nextPage();
  await answer({ data: { ...pageOf('Kesar', 6).data, properties: [] } });
  // The saga takes a list as complete when this total equals the number of hotels. If it stayed at
  // 6 with 5 hotels loaded, each attempt would ask for an ordinary page again instead of nearby
  // hotels.
  expect(readList().totalProperties).toBe(5);
  nextPage();
  expect(calls[0]?.query).toContain('nearbySearch=true');
});

describe.each<[string, (call: Call) => void]>([
  ['is answered', ({ answer }) => answer(pageOf('Kesar'))],
  ['fails', ({ fail }) => fail(new ApiResponseError('Too late', null, 500))],
])('nothing changes if an outdated request %s late:', (_, end) => {
  // The columns after the two titles are the action that becomes outdated, the one that follows
  // it, the cities left in the list and whether the policy is selected. In the rows with a late
  // request it is the second action that must have no effect, because a new list is loading.
  test.each([
    ['a next page', 'a new search', nextPage, newPlace, ['Nilambari'], false],
    ['nearby hotels', 'a new search', nearbyHotels, newPlace, ['Nilambari'], false],
    ['filtered hotels', 'a new search', applyFilters, newPlace, ['Nilambari'], false],
    ['a new search', 'a late next page', newPlace, nextPage, ['Nilambari'], false],
    ['a new search', 'late nearby hotels', newPlace, nearbyHotels, ['Nilambari'], false],
    ['a next page', 'filtered hotels', nextPage, applyFilters, ['Kesar, filtered'], true],
    ['nearby hotels', 'filtered hotels', nearbyHotels, applyFilters, ['Kesar, filtered'], true],
    ['filtered hotels', 'a late next page', applyFilters, nextPage, ['Kesar, filtered'], true],
    ['a next page', 'leaving the page', nextPage, leave, [], undefined],
  ])('%s, then %s', async (_first, _second, start, overtake, cities, isFiltered) => {
    search('Kesar');
    await answer(pageOf('Kesar'));
    // Loads nearby hotels first, so that the empty nearbyProperties and the nearbyPage of 1
    // expected below prove a reset.
    nearbyHotels();
    await answer(pageOf('Kesar'));
    // This filter belongs to the first place and must not be applied to another place.
    store.dispatch(updateSRPFilter({ ...choose(true), sortOrder: null }));
    start();
    overtake();
    // The newest request ends first. The outdated one comes last, when it could still overwrite
    // the new list.
    for (const call of calls.reverse()) {
      if (call.query.includes('Nilambari')) call.answer(pageOf('Nilambari'));
      else end(call);
      await settle();
    }
    // Gives the delay in applyFilters time to run out, which would reveal filtered hotels that
    // appear after a new search.
    await jest.advanceTimersByTimeAsync(500);

    const list = readList();
    expect([...new Set(list.properties.map(({ city }) => city))]).toEqual(cities);
    expect(list.filterData?.policies?.[0]?.isSelected).toBe(isFiltered);
    // A cancelled worker does not reach its catch block, so a late failure leaves no error. It
    // does run finally, which resets isLoadingNearbyProperties.
    expect(list).toMatchObject({
      isLoading: overtake === leave,
      error: '',
      page: overtake === leave ? 1 : 2,
      nearbyProperties: [],
      nearbyPage: 1,
      isLoadingNearbyProperties: false,
    });
  });
});

test.each([
  ['it', nextPage],
  ['nearby hotels', nearbyHotels],
])('the next page is listed once, even if the app was loading %s', async (_, start) => {
  search('Kesar');
  await answer(pageOf('Kesar'));
  start();
  nextPage();
  // If the app was loading the next page, the second request was ignored and this answers the only
  // one. If it was loading nearby hotels, this answers their cancelled request, and the next line
  // answers the page.
  await answer(pageOf('Kesar', 15, 6));
  await answer(pageOf('Kesar', 15, 6));
  const { properties, ...list } = readList();
  expect(properties).toHaveLength(10);
  expect(list).toMatchObject({
    page: 3,
    nearbyProperties: [],
    isLoadingNearbyProperties: false,
  });
});

test.each([
  ['the next page', nextPage],
  ['nearby hotels', nearbyHotels],
])('if %s cannot be loaded, the list stays and the guest can try again', async (_, ask) => {
  const toast = jest.spyOn(Toast, 'show').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
  search('Kesar');
  await answer(pageOf('Kesar'));
  ask();
  // Empties calls, so that only the request of the second attempt is in it at the end.
  const [failed] = calls.splice(0);
  failed?.fail(new Error('No connection'));
  await settle();
  // With hotels on display, the failure goes to a toast and error stays empty. The page number
  // stays at 2, so the second attempt asks for the same hotels.
  expect(readList()).toMatchObject({ isLoading: false, error: '', page: 2 });
  expect(readList().properties).toHaveLength(5);

  // The fourth argument of the toast is a function that returns its button, which has to be drawn
  // before it can be pressed.
  page.draw(toast.mock.lastCall?.[3]?.() as ReactElement);
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(calls.map(({ query }) => query)).toEqual([failed?.query]);
});

test('a malformed deadline is ignored', async () => {
  search('Kesar');
  await answer({ data: { ...pageOf('Kesar').data, timerDetails: { duration: 'about 90' } } });
  expect(readList().timeLeft).toBeUndefined();
});

test('hotels that are loaded again stay visible until the answer comes', async () => {
  search('Kesar');
  await answer(pageOf('Kesar'));
  nextPage();
  await answer(pageOf('Kesar', 15, 6));
  fetch({ keepsPlace: true });
  // Meanwhile the guest reaches the end of the list.
  nextPage();
  // Ten hotels at five per page make two pages, loaded as one page of size 10. The request for the
  // next page is ignored meanwhile, so the reload is still the first open one.
  expect(readList().properties).toHaveLength(10);
  expect(calls[0]?.query).toContain('page=1&size=10');
  // The server sends at most seven hotels at once.
  const anew = pageOf('Kesar, anew');
  anew.data.properties.push(...pageOf('Kesar, anew', 15, 6).data.properties.slice(0, 2));
  await answer(anew);
  // Seven hotels hold only one full page of five, so the list goes on with page 2. Counting two
  // pages would skip hotels 8 to 10.
  expect(readList()).toMatchObject({ page: 2, isLoading: false });
  expect(readList().properties[0]?.city).toBe('Kesar, anew');
  // The next request loads all seven hotels again.
  fetch({ keepsPlace: true });
  // Seven hotels divided by five are rounded up to two pages here, so that none of those on
  // display is lost.
  expect(calls[0]?.query).toContain('page=1&size=10');
});

test('a hotel that is on two pages is in the list only once', async () => {
  search('Kesar');
  await answer(pageOf('Kesar'));
  for (const ask of [nextPage, nearbyHotels, nearbyHotels]) {
    ask();
    await answer(pageOf('Kesar', 15, 4));
  }
  const listIds = (hotels: HotelSearchResult[]) => hotels.map(({ id }) => id);
  // Hotels 4 and 5 come twice but are listed once. The nearby list drops its own repetitions in
  // the same way, yet it may share hotels with the main list.
  expect(listIds(readList().properties)).toEqual([1, 2, 3, 4, 5, 6, 7, 8]);
  expect(listIds(readList().nearbyProperties)).toEqual([4, 5, 6, 7, 8]);
  // The page numbers advance even if an answer brings nothing new; otherwise the same page would
  // be requested again.
  expect(readList()).toMatchObject({ page: 3, nearbyPage: 3 });
});

// Without hotels on display, the failure fills the error of the page instead of a toast.
test.each([
  ["the server's message", new ApiResponseError('No rooms left', null, 416), 'No rooms left'],
  ["the app's message", new ApiResponseError('', null, 400), ERROR_CONSTANTS.DATA_ERROR_MESSAGE],
  ["the app's message for an answer without hotels", {}, ERROR_CONSTANTS.DATA_ERROR_MESSAGE],
  [
    'no reason if the guest knows it already',
    new ApiError.CommonApiError(),
    ERROR_CONSTANTS.TRY_AGAIN,
  ],
])('the error shows %s', async (_, failure, message) => {
  jest.spyOn(console, 'warn').mockImplementation();
  search('Kesar');
  const [call] = calls;
  if (failure instanceof Error) call?.fail(failure);
  else call?.answer({ data: failure });
  await settle();
  expect(readList()).toMatchObject({ isLoading: false, error: message, properties: [] });

  // The guest comes back from another app.
  fetch({ keepsPlace: true });
  // No hotels would make 0 pages, so the saga falls back to one page of five. The failed request
  // was never taken out of calls, hence the look at the last one.
  expect(calls.at(-1)?.query).toContain('page=1&size=5');
});
