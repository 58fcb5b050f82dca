/*
 * Drives the flight, hotel and bus filter sheets by pressing visible texts, and checks the object
 * that "Apply" hands to `onApply`. The first table mounts a new sheet for each row. The test after
 * it changes the props of a mounted sheet and checks which choices survive. The last table gives
 * `shouldShowViewMoreButton` names of chosen lengths and needs no rendering. The sheet tests share
 * one `onApply` mock, so it is cleared before each test.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { type ReactElement } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { type FilterOption } from '../types';
import { BusFilters } from './BusFilters';
import { FlightFilter } from './FlightFilter';
import { HotelFilter } from './HotelFilter';
import { shouldShowViewMoreButton } from './limits';

// With this width, `ROW_WIDTH` is 360 - 48 = 312, so two rows hold 624. Jest hoists this call
// above the imports, which matters because `limits.ts` computes `ROW_WIDTH` as soon as it loads.
jest.mock('../../theme/dp', () => ({ DP: { _1: 1, match_width: 360 } }));

const onApply = jest.fn();
beforeEach(() => onApply.mockClear());

const priceData = { minLimit: 0, maxLimit: 900, granularity: 100, minValue: 200, maxValue: 900 };
/**
 * The state after "Clear all": `minValue` goes from 200 back to `minLimit`, which is 0, while
 * `maxValue` is at `maxLimit` already.
 */
const atLimits = { ...priceData, minValue: 0, currency: 'INR' };
/**
 * The limits are only 50 apart, less than one `granularity` step, and `minValue` lies below
 * `minLimit`. The sheet must still return these values unchanged.
 */
const narrow = { ...priceData, minLimit: 850 };

/** Creates options with these names. A star marks a selected option. */
const options = (...names: string[]): FilterOption[] =>
  names.map((name) => ({
    id: name.replace('*', ''),
    name: name.replace('*', ''),
    selected: name.endsWith('*'),
  }));
/**
 * All these options have the id "7", so only their names tell them apart.
 */
const sameId = (...names: string[]) => options(...names).map((entry) => ({ ...entry, id: '7' }));

/**
 * Five names, one more than `firstRows` shows in a collapsed list. The selected one, Heron, is the
 * last.
 */
const airlines = ['Skylark', 'Monsoon', 'Coconut', 'Banyan', 'Heron*'];

test.each<{ rule: string; sheet: ReactElement; presses: string[]; result: object }>([
  {
    rule: 'flights, unchanged: no empty lists, but all additional fields',
    sheet: (
      <FlightFilter
        filterData={{ priceData: { ...priceData, currency: 'INR' }, stop: [] }}
        onApply={onApply}
      />
    ),
    presses: [],
    result: { priceData: { ...priceData, currency: 'INR' }, showOOP: undefined },
  },
  {
    rule: 'flights: hidden options stay selected',
    sheet: (
      <FlightFilter
        filterData={{
          priceData: narrow,
          stop: options('Non stop'),
          filterAirline: options(...airlines),
        }}
        onApply={onApply}
      />
    ),
    presses: ['Non stop', 'Monsoon', 'Show more airlines', 'Show less airlines'],
    result: {
      priceData: narrow,
      showOOP: undefined,
      stop: options('Non stop*'),
      filterAirline: options('Skylark', 'Monsoon*', 'Coconut', 'Banyan', 'Heron*'),
    },
  },
  {
    rule: 'flights: "Clear all" leaves the policy switch on',
    sheet: (
      <FlightFilter
        filterData={{
          priceData: { ...priceData, currency: 'INR' },
          departureTimeSlot: options('Morning*', 'Evening*'),
          filterAirline: options(...airlines),
          showOOP: true,
        }}
        onApply={onApply}
      />
    ),
    presses: ['Clear all'],
    result: {
      priceData: atLimits,
      showOOP: true,
      departureTimeSlot: options('Morning', 'Evening'),
      filterAirline: options('Skylark', 'Monsoon', 'Coconut', 'Banyan', 'Heron'),
    },
  },
  {
    rule: 'hotels: empty lists are null, and options with the same id are selected together',
    sheet: (
      <HotelFilter
        filterData={{ priceData, starRatings: [], localities: sameId('Old Fort', 'Mill Lane') }}
        onApply={onApply}
      />
    ),
    presses: ['Mill Lane'],
    result: {
      recommendedOnly: undefined,
      priceData,
      starRatings: null,
      localities: sameId('Old Fort*', 'Mill Lane*'),
      hotelChains: null,
      mealPlans: null,
      outOfPolicyHotels: undefined,
    },
  },
  {
    rule: 'hotels: "Clear all" turns off "recommended", but not "out of policy"',
    sheet: (
      <HotelFilter
        filterData={{ priceData, recommendedOnly: true, outOfPolicyHotels: true }}
        onApply={onApply}
      />
    ),
    presses: ['Clear all'],
    result: {
      recommendedOnly: false,
      priceData: { ...priceData, minValue: 0 },
      starRatings: null,
      localities: null,
      hotelChains: null,
      mealPlans: null,
      outOfPolicyHotels: true,
    },
  },
  {
    rule: 'buses: stops with the same id but other names are selected one by one',
    sheet: (
      <BusFilters
        filterData={{
          priceData,
          busType: options('AC'),
          pickupPoints: sameId('Clock tower', 'Ring road'),
          busOperators: [],
          showOOP: false,
        }}
        onApply={onApply}
      />
    ),
    presses: ['Ring road'],
    result: {
      priceData,
      busType: options('AC'),
      pickupPoints: sameId('Clock tower', 'Ring road*'),
      showOOP: false,
    },
  },
])('$rule', async ({ sheet, presses, result }) => {
  render(<GestureHandlerRootView>{sheet}</GestureHandlerRootView>);
  // "Apply" comes last, so `onApply` sees the effect of all earlier presses. `getByText` throws
  // unless exactly one element matches, so each text must be unique on the screen at that moment.
  for (const text of [...presses, 'Apply']) await userEvent.press(screen.getByText(text));
  // The outer array proves that there was one call with one argument. The strict comparison also
  // tells a key that is `undefined` from a missing key, which is why `showOOP: undefined` appears
  // in some results.
  expect(onApply.mock.calls).toStrictEqual([[result]]);
});

/**
 * `lists` is spread last, so it can replace `priceData` too. The tree has the same shape on every
 * call, so `rerender` updates the mounted sheet and keeps its state.
 */
const flights = (lists: object) => (
  <GestureHandlerRootView>
    <FlightFilter filterData={{ priceData, ...lists }} onApply={onApply} />
  </GestureHandlerRootView>
);

test('a section without options is hidden, and the other sections keep their choice', async () => {
  const all = {
    stop: options('Non stop', 'One stop'),
    departureTimeSlot: options('Morning'),
    filterAirline: [null, ...options('Skylark')],
  };
  render(flights({ stop: all.stop }));
  await userEvent.press(screen.getByText('Non stop'));

  // Two sections appear now, and `stop` arrives again with nothing selected. The earlier press on
  // "Non stop" must win over these new props.
  screen.rerender(flights(all));
  for (const text of ['Morning', 'Skylark', 'Apply']) {
    await userEvent.press(screen.getByText(text));
  }
  const stop = options('Non stop*', 'One stop');
  // This matcher ignores keys that are `undefined`, so `showOOP` is not listed. The null entry of
  // `filterAirline` must be gone.
  expect(onApply).toHaveBeenLastCalledWith({
    priceData,
    stop,
    departureTimeSlot: options('Morning*'),
    filterAirline: options('Skylark*'),
  });

  const dearer = { ...priceData, maxLimit: 5000, maxValue: 5000 };
  // One list is empty and the other is missing, and both sections must disappear. The new prices
  // must replace the old ones, although the choice in `stop` stays.
  screen.rerender(flights({ stop: all.stop, departureTimeSlot: [], priceData: dearer }));
  expect(screen.queryByText(/Morning|Skylark/)).toBeNull();
  await userEvent.press(screen.getByText('Apply'));
  expect(onApply).toHaveBeenLastCalledWith({ priceData: dearer, stop });
});

const names = (...lengths: number[]) => lengths.map((length) => ({ name: 'x'.repeat(length) }));

// A name of 10 letters takes 10 * 7 + 25 = 95. Six of them take 570, and a seventh would need 665,
// more than 624. In the last row, 375 + 305 = 680 is too wide, but 375 + 60 = 435 fits, so the
// count is 2.
test.each([
  { lengths: [], count: 0, more: false },
  { lengths: Array<number>(6).fill(10), count: 6, more: false },
  { lengths: Array<number>(8).fill(10), count: 6, more: true },
  // The second name is too long for the two rows, but the third name still fits.
  { lengths: [50, 40, 5], count: 2, more: true },
])('$count names of the lengths $lengths fit into two rows', ({ lengths, count, more }) => {
  expect(shouldShowViewMoreButton(names(...lengths), false)).toEqual({
    visibleItemCount: count,
    showViewMoreButton: more,
  });
  // Showing all names changes only the count. The button stays, so that the user can collapse the
  // list again.
  expect(shouldShowViewMoreButton(names(...lengths), true)).toEqual({
    visibleItemCount: lengths.length,
    showViewMoreButton: more,
  });
});
