/*
 * Checks the path of a choice on the filters: changeFilters updates the record, describeFilters
 * and hasFilters read it for the page, and getFilterQueryObject turns it into a query. The first
 * two tests work on a fixed record, the last one on the answers of the demo server.
 */
import { getHotelDay } from '#/lib/utils/dates';
import { callDemoServer } from '#test/demoServer';
import { SrpAPI } from './api';
import { changeFilters, type FilterChange } from './filterChanges';
import { describeFilters, hasFilters } from './filterTexts';
import { getFilterQueryObject } from './searchQuery';
import { type SrpFilters } from './types';

callDemoServer();

const listOf = (...names: string[]) => names.map((name, id) => ({ id, name, isSelected: false }));

const unfiltered: SrpFilters = {
  policies: listOf('Couple Friendly'),
  localities: listOf('Amrai Bagh', 'Kesar Chowk', 'Chandan Gate'),
  sortOrder: null,
  price: {
    initialMinPrice: 1000,
    initialMaxPrice: 5000,
    minPrice: 1000,
    maxPrice: 5000,
    isFilterApplied: false,
  },
};

type Change = [FilterChange['filterType'], FilterChange['value']];

/**
 * Each change works on the result of the one before. changeFilters returns a new record and leaves
 * unfiltered as it was, so the cases can share it.
 */
const choose = (...changes: Change[]) =>
  changes.reduce(
    (filters, [filterType, value]) => changeFilters(filters, { filterType, value }),
    unfiltered,
  );

const cheapest: Change = ['sortOrder', 'price_asc'];
const recommended: Change = ['sortOrder', null];

// Sorting by price also switches the price range on. Going back to Recommended switches it off
// only if the highest price is still the initial 5000; after a choice of 3000 it stays on.
test.each<[Change[], string | undefined, string | undefined, boolean]>([
  [[['localities', 1]], 'PopularLocalities: Kesar Chowk', 'added', false],
  [
    [
      ['localities', 1],
      ['localities', 1],
    ],
    'PopularLocalities: Kesar Chowk',
    'removed',
    false,
  ],
  [[['localities', 1], cheapest], 'sort_by:Price (Low to high)', undefined, true],
  [[cheapest, recommended], 'sort_by:Recommended', undefined, false],
  [[['price', 3000], cheapest, recommended], 'sort_by:Recommended', undefined, true],
  [[cheapest, ['price', 3000], ['price', 5000]], undefined, undefined, false],
])(
  '%j is reported as "%s" %s, with the prices sent: %s',
  (changes, label, status, arePricesSent) => {
    const filters = choose(...changes);
    expect([filters.label, filters.status]).toEqual([label, status]);
    expect(filters.price?.isFilterApplied).toBe(arePricesSent);
  },
);

// The localities are chosen in the order 2, 0, 1, but the chip begins with item 0 and counts the
// other two.
test.each<[SrpFilters, string[], boolean]>([
  [unfiltered, ['', '', ''], false],
  [choose(['localities', 2]), ['', 'Chandan Gate', ''], true],
  [
    choose(['policies', 0], ['localities', 2], ['localities', 0], ['localities', 1], cheapest),
    ['Couple Friendly', 'Amrai Bagh + 2', 'Price (Low to high)'],
    true,
  ],
  [choose(['price', 3000]), ['', '', ''], true],
  // The server may leave out the lists.
  [{ sortOrder: 'distance' }, ['', '', ''], true],
])('%#: the chips show %j', (filters, texts, areApplied) => {
  expect(describeFilters(filters).map(({ value }) => value)).toEqual(texts);
  expect(hasFilters(filters)).toBe(areApplied);
});

test('the server gets the choice, and its answer shows the same choice', async () => {
  const stay = { checkIn: getHotelDay(-24 * 20), checkOut: getHotelDay(-24 * 21), guests: 2 };
  const ask = async (filters: SrpFilters | null) => {
    const query = { ...stay, city: 'Suryanagar', page: 1, size: 5 };
    return (await SrpAPI.SrpApi({ ...query, ...getFilterQueryObject(filters) })).data.filters;
  };
  const lists = ['policies', 'localities', 'brands', 'amenities', 'occupancies'] as const;
  const changes: Change[] = [...lists.map((name): Change => [name, 0]), ['price', 3000], cheapest];
  // The first answer supplies the lists, since changeFilters can only toggle items that exist in
  // the record.
  const chosen = changes.reduce(
    (filters, [filterType, value]) => changeFilters(filters, { filterType, value }),
    await ask(null),
  );
  // The answer is the expected side because chosen may hold more than it, for example the label
  // that changeFilters has set.
  expect(chosen).toMatchObject(await ask(chosen));
});
