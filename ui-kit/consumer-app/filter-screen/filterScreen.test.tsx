/*
 * Tests the filter screen and its rows through what a guest sees and presses. The tests share two
 * mock callbacks and a helper that renders the screen with default props, and they compare the
 * recorded calls with the expected filter type and value. Fake timers control the delay between a
 * move of the price slider and its report. The last test renders a single row, to check how its
 * own state and the value from its caller work together.
 */
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { type ComponentProps } from 'react';
import { State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { type FilterItem, type PriceFilter } from '../types';
import { FilterScreen } from './FilterScreen';
import { TitleNSubtitle } from './TitleNSubtitle';

const onItemSelect = jest.fn();
const onPressDone = jest.fn();

// The mocks are shared by the tests, so their calls are cleared first. Otherwise the exact call
// lists and counts below would include presses from earlier tests.
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});

const filterScreen = (props: Partial<ComponentProps<typeof FilterScreen>>) => (
  <FilterScreen
    filters={{}}
    propertyCount={12}
    onItemSelect={onItemSelect}
    onPressDone={onPressDone}
    {...props}
  />
);

const listOf = (count: number): FilterItem[] =>
  Array.from({ length: count }, (_, id) => ({ id, name: `Place ${id}`, isSelected: false }));

/**
 * The simulated user waits between the steps of a press. With fake timers these waits end only
 * because it moves the clock itself.
 */
const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });

test('only six localities are visible at first, and a press reports the index in the full list', async () => {
  const { rerender } = render(filterScreen({ filters: { localities: listOf(6) } }));
  expect(screen.getAllByRole('checkbox')).toHaveLength(6);
  expect(screen.queryByText('View more localities')).toBeNull();

  // With eight places, two are hidden. "Place 7" is the last one, so it can be pressed only after
  // the list is opened, and its index must be 7 and not a position among the added rows.
  rerender(filterScreen({ filters: { localities: listOf(8) } }));
  expect(screen.getAllByRole('checkbox')).toHaveLength(6);
  await user.press(screen.getByText('View more localities'));
  await user.press(screen.getByText('Place 7'));
  expect(onItemSelect.mock.calls).toEqual([['localities', 7]]);

  await user.press(screen.getByText('View fewer localities'));
  expect(screen.getAllByRole('checkbox')).toHaveLength(6);
});

test('the recommended order is reported as null', async () => {
  const sortData = [
    { name: 'Recommended', value: null },
    { name: 'Price (Low to high)', value: 'price_asc' },
  ];
  // The screen starts with another order, so the press is a real change.
  render(filterScreen({ sortData, filters: { sortOrder: 'price_asc' } }));
  await user.press(screen.getByText('Recommended'));
  expect(onItemSelect.mock.calls).toEqual([['sortOrder', null]]);
});

const price: PriceFilter = {
  initialMinPrice: 1000,
  initialMaxPrice: 5000,
  minPrice: 1000,
  maxPrice: 5000,
  isFilterApplied: false,
};

// The slider shows for a range from 1000 to 5000. It is hidden if the lowest price is 0, or if it
// equals the highest price of 5000 and leaves nothing to choose.
test.each([
  [{}, true],
  [{ minPrice: 0 }, false],
  [{ minPrice: 5000 }, false],
])('with the prices %j the slider shows: %s', (change, isShown) => {
  render(filterScreen({ filters: { price: { ...price, ...change } } }));
  expect(screen.queryByText('Price Per Night') !== null).toBe(isShown);
});

test('the price is shown at once and reported when the thumb stops, but not after an unmount', async () => {
  // Moves the fake clock inside `act`, so that the state updates caused by timers are applied
  // before the next check.
  const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
  // Plays one whole drag of the upper thumb, then lets 250 ms pass. The distances are positions
  // measured from the start of the drag, so they don't add up.
  const drag = (...distances: number[]) => {
    const moves = distances.map((absoluteX) => ({ state: State.ACTIVE, absoluteX }));
    fireGestureHandler(getByGestureTestId('Maximum'), [
      { state: State.BEGAN, absoluteX: 0 },
      { state: State.ACTIVE, absoluteX: 0 },
      ...moves,
      { state: State.END },
    ]);
    return pass(250);
  };

  const { unmount } = render(filterScreen({ filters: { price } }));
  // The thumb can move by 400 units, so one unit is ten rupees.
  const layout = { width: 424 };
  // No real layout happens in the test, so the slider gets its width from this event. The range of
  // 4000 rupees over 400 units gives the ten rupees per unit.
  fireEvent(screen.getByLabelText('Maximum'), 'layout', { nativeEvent: { layout } });
  await pass(50);

  // Only the last position counts: 5000 - 150 * 10 = 3500. After 250 ms this amount is visible but
  // not yet reported. After 100 ms more it is reported once, without the amounts passed on the
  // way.
  await drag(-50, -100, -150);
  expect(screen.getByText('₹3500')).toBeTruthy();
  expect(onItemSelect).not.toHaveBeenCalled();
  await pass(100);
  expect(onItemSelect.mock.calls).toEqual([['price', 3500]]);

  // The results button reports the amount at once.
  await drag(-100);
  // The thumb starts at 3500, so 100 units to the left give 2500. Only 250 ms have passed since
  // the drag, so the report comes from the press and not from the timer.
  fireEvent.press(screen.getByText('View 12 results'));
  expect(onItemSelect.mock.calls.slice(1)).toEqual([['price', 2500]]);

  // This drag leaves a report waiting. Running all timers after the unmount would deliver it, so a
  // count that stays at 2 shows that it was dropped.
  await drag(-20);
  unmount();
  jest.runAllTimers();
  expect(onItemSelect).toHaveBeenCalledTimes(2);
});

test.each([
  [{ propertyCount: 1550 }, 'View 1550 results', 1],
  [{ propertyCount: 1 }, 'View 1 result', 1],
  [{ propertyCount: 0 }, 'No result found', 0],
  [{ propertyCount: 3, isLoading: true }, undefined, 1],
])('%j: the button reads %s', async (props, text, presses) => {
  render(filterScreen(props));
  const button = screen.getByTestId('Button:');
  // While the screen loads, no text with "result" is found, hence `undefined`. The button still
  // accepts a press then, but not when the count is 0.
  expect(screen.queryByText(/result/)?.props.children).toBe(text);
  await user.press(button);
  expect(onPressDone).toHaveBeenCalledTimes(presses);
});

test('a pressed row changes at once, then shows the value that its caller passes', async () => {
  const toggleChecked = jest.fn();
  const row = (isChecked: boolean) => (
    <TitleNSubtitle
      title="Couple Friendly"
      rightButtonType="Switch"
      isChecked={isChecked}
      toggleChecked={toggleChecked}
    />
  );
  const { rerender } = render(row(false));
  const control = screen.getByRole('switch', { name: 'Couple Friendly' });
  await user.press(control);
  expect(control).toBeChecked();
  expect(toggleChecked.mock.calls).toEqual([[true]]);

  // The caller must pass true before it can take the value back. The row reacts only to a changed
  // prop, so passing false straight after the press would leave the switch on.
  rerender(row(true));
  expect(control).toBeChecked();
  rerender(row(false));
  expect(control).not.toBeChecked();
});
