/*
 * Tests the filter sheet with the reducers and the saga of the app, while the network is replaced
 * by promises that the tests settle by hand. `openSheet` stores a first page of results and draws
 * the sheet, and each request after that adds one function to `answers`. The tests thus decide
 * when and in which order the answers arrive, which lets them check late answers, failures and
 * early presses.
 */
import { NetworkLayer } from '@tarvilo/base';
import { act, screen, userEvent } from '@testing-library/react-native';
import { homeReducer } from '#/state/home/slice';
import { profileReducer } from '#/state/profile/slice';
import { searchReducer } from '#/state/search/slice';
import { openStore } from '#test/store';
import { watchFetchSRPData } from '../saga';
import { fetchSRPDataSuccess, srpReducer } from '../slice';
import { type SrpFilters } from '../types';
import { FilterPanel } from './FilterPanel';

const reducers = { homeReducer, profileReducer, searchReducer, srpReducer };

const filters: SrpFilters = {
  policies: [
    { id: 'a', name: 'Couple Friendly', isSelected: false },
    { id: 'b', name: 'Local ID', isSelected: false },
  ],
  localities: [],
};

type Answer = (reply: object | Error) => Promise<void>;

/**
 * Holds one entry per request, oldest first. `openSheet` replaces the array, so a test cannot
 * settle a request of the test before it.
 */
let answers: Answer[];

/** Opens the filter sheet over a list of 32 hotels. */
function openSheet() {
  answers = [];
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(NetworkLayer, 'get').mockImplementation(
    () =>
      new Promise<never>((resolve, reject) => {
        // The promise stays open until a test calls this function. `act` lets React apply the
        // resulting changes before the test reads the screen.
        answers.push((reply) =>
          act(async () => {
            if (reply instanceof Error) reject(reply);
            else resolve({ data: reply } as never);
            // Passes the 400 ms for which `useStateHandler` keeps loading after a count.
            await jest.advanceTimersByTimeAsync(400);
          }),
        );
      }),
  );
  const { store, draw } = openStore(reducers, watchFetchSRPData);
  const srpData = { properties: [{ id: 1 } as never], totalProperties: 32, filters };
  store.dispatch(fetchSRPDataSuccess({ srpData, page: 1 }));

  const close = jest.fn();
  draw(<FilterPanel ref={null} filterData={filters} onClose={close} />);
  return { close, getList: () => store.getState().srpReducer };
}

const guest = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });

const found = (totalProperties: number) => ({
  totalProperties,
  properties: [{ id: totalProperties }],
});

async function touch(name: string) {
  await guest.press(screen.getByText(name));
  // Work that the press has scheduled for the next half second runs before the test goes on.
  await act(() => jest.advanceTimersByTimeAsync(500));
}

beforeEach(() => jest.useFakeTimers());

test('the sheet shows the count for the last choice, even if an older answer comes later', async () => {
  const { close, getList } = openSheet();
  screen.getByText('View 32 results');
  await touch('Couple Friendly');
  await touch('Local ID');
  const [first, second] = answers;
  // The newer request gets its 7 first, so the 20 that follows belongs to an outdated choice and
  // must not replace it.
  await second?.(found(7));
  await first?.(found(20));
  await touch('View 7 results');
  await act(() => jest.advanceTimersByTimeAsync(500));

  expect(close).toHaveBeenCalled();
  expect(getList()).toMatchObject({ totalProperties: 7, properties: [{ id: 7 }], page: 2 });
  expect(getList().filterData?.policies?.map(({ isSelected }) => isSelected)).toEqual([true, true]);
});

test('a choice that could not be counted is not applied, but stays on the sheet', async () => {
  const { close, getList } = openSheet();
  await touch('Couple Friendly');
  await answers[0]?.(new Error('No connection'));
  await touch('Try again');
  expect(close).not.toHaveBeenCalled();
  // "Try again" has sent the same choice a second time, so its answer is the second entry.
  await answers[1]?.(found(20));
  screen.getByText('View 20 results');
  expect(getList()).toMatchObject({ totalProperties: 32, filterData: filters });
});

// Each row holds the count in the answer and whether the sheet then closes. With 20, the early
// press is remembered and closes the sheet once the count is in. With 0, the press is dropped, so
// the sheet stays open and the store keeps its 32.
test.each([
  [20, true],
  [0, false],
])(
  'pressing the button before %i hotels are counted shows them later: %s',
  async (count, isOver) => {
    const { close, getList } = openSheet();
    await touch('Couple Friendly');
    await guest.press(screen.getByRole('button', { name: 'Counting hotels' }));
    expect(close).not.toHaveBeenCalled();
    await answers[0]?.(found(count));
    await act(() => jest.advanceTimersByTimeAsync(500));
    expect(close).toHaveBeenCalledTimes(Number(isOver));
    expect(getList().totalProperties).toBe(isOver ? count : 32);
  },
);
