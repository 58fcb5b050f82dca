/*
 * Tests the rules that decide which hotels, prices and end times the results keep. The first test
 * calls the list helper directly. The others run real actions through srpReducer from a common
 * start state, so they check the stored result and not the single steps.
 */
import { categorizeAndLimitProperties } from '#/state/search/hotelList';
import { type HotelSearchResult } from '#/state/search/types';
import {
  clearFilter,
  fetchSRPDataSuccess,
  resetSRPData,
  srpReducer,
  updateSRPFilter,
} from './slice';
import { type SearchDetailsResponse } from './types';

/**
 * An action that the slice does not know makes the reducer return its initial state.
 */
const start = srpReducer(undefined, { type: 'start' });

test.each([
  [0, ['A', 'C', 'E']],
  [1, ['A', 'C', 'E', 'B']],
  [9, ['A', 'C', 'E', 'B', 'D']],
])('the list shows at most %i sold-out hotels, after the others', (limit, names) => {
  // A hotel with soldOutInterjected keeps its place among the free ones even if it is sold out, so
  // C is always shown and does not count towards the limit.
  const hotel = (name: string, soldOut = false, soldOutInterjected = false) =>
    ({ name, soldOut, soldOutInterjected }) as HotelSearchResult;
  const hotels = [
    hotel('A'),
    hotel('B', true),
    hotel('C', true, true),
    hotel('D', true),
    hotel('E'),
  ];
  // The second list holds B and D whatever the limit is, so it also contains sold-out hotels that
  // the first list leaves out.
  const [shown, soldOut] = categorizeAndLimitProperties(hotels, limit);
  expect(shown.map(({ name }) => name)).toEqual(names);
  expect(soldOut.map(({ name }) => name)).toEqual(['B', 'D']);
});

test("today's prices end at the same time, however often they are loaded", () => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(1000);
  const srpData = {
    properties: [],
    timerDetails: { duration: 90 },
  } as unknown as SearchDetailsResponse;
  // Page 1 also empties the list and sets arrivedAt, as opening the results does.
  const open = (state = start) => srpReducer(state, fetchSRPDataSuccess({ srpData, page: 1 }));
  const first = open();
  now.mockReturnValue(5000);
  // The reset keeps timeLeft, and the second load does not overwrite it. The end stays at 1000 +
  // 90 * 60,000 = 5,401,000 instead of moving on to 5,405,000.
  const second = open(srpReducer(first, resetSRPData()));
  expect([first.timeLeft, second.timeLeft]).toEqual([5_401_000, 5_401_000]);
});

// A highest price of 5000 equals the initial one, so only the sort order had turned the price
// filter on, and it goes off. With 3000 it stays on.
test.each([
  ['the full range', 5000, false],
  ['a range that the guest has narrowed down', 3000, true],
])('clearing the sort order keeps %s of prices', (_, maxPrice, isFilterApplied) => {
  const price = { initialMinPrice: 900, minPrice: 900, initialMaxPrice: 5000, maxPrice };
  const filters = { sortOrder: 'price_asc', price: { ...price, isFilterApplied: true } };
  const sorted = srpReducer(start, updateSRPFilter(filters));
  const { filterData } = srpReducer(sorted, clearFilter('sortBy'));
  expect(filterData).toEqual({ sortOrder: null, price: { ...price, isFilterApplied } });
});
