/*
 * Tests both seat maps by pressing seats and checking what the app receives and which tooltip is
 * visible. `bus` and `flight` build a map with one free seat, and each test replaces the props it
 * cares about. Nothing is measured in this environment, so tests that depend on positions send
 * layout events themselves, before the press that reads them. Time is simulated too, and moves on
 * with `wait`. The last test counts renders through a wrapped `SeatTile`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps } from 'react';
import { Dimensions, ScrollView } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { busSeatSelectionProps } from '../../catalogue/samples/planning/busSeatSelectionProps';
import { seatSelectionsProps } from '../../catalogue/samples/planning/seatSelectionsProps';
import { type SelectablePassenger } from '../types';
import { BusSeatSelection } from './BusSeatSelection';
import { SeatSelection } from './SeatSelection';
import { SeatTile } from './SeatTile';

// The wrapper still draws the real tile, but records each call, which is how the last test counts
// renders. Jest moves this call above the imports, so both maps get the wrapped tile.
jest.mock('./SeatTile', () => {
  // A plain import would return the mock itself here.
  const actual = jest.requireActual<{ SeatTile: typeof SeatTile }>('./SeatTile');
  return { SeatTile: jest.fn(actual.SeatTile) };
});

type BusInputs = ComponentProps<typeof BusSeatSelection>;
type FlightInputs = ComponentProps<typeof SeatSelection>;

const onSeatPress = jest.fn();
// `onSeatPress` is shared by all tests, so calls left from an earlier test would break the checks
// on `mock.calls[0]`.
beforeEach(() => {
  jest.useFakeTimers();
  onSeatPress.mockClear();
});

/**
 * She has no gender, so reserved seats are refused unless a test adds one.
 */
const asha: SelectablePassenger = { passengerId: '1', fullName: 'Asha' };

/**
 * The default seat costs 200 + 10.5, which a later test expects as ₹210.50. `inputs` is spread
 * last, so it replaces the defaults.
 */
const bus = (inputs: Partial<BusInputs>) => (
  <GestureHandlerRootView>
    <BusSeatSelection
      data={[[{ type: 'SEAT', name: '7', available: true, baseFare: 200, taxesAndFees: 10.5 }]]}
      berth="lower"
      seatPassengerMap={{}}
      activePassenger={asha}
      seatSize={32}
      seatContainerWidth={300}
      onSeatPress={onSeatPress}
      {...inputs}
    />
  </GestureHandlerRootView>
);

const flight = (inputs: Partial<FlightInputs>) => (
  <GestureHandlerRootView>
    <SeatSelection
      data={[[{ type: 'SEAT', code: '1A', isSeatAvailable: true, price: 0 }]]}
      listColumns={['A']}
      seatPassengerMap={{}}
      activePassenger={asha}
      activeStoppage={0}
      onSeatPress={onSeatPress}
      {...inputs}
    />
  </GestureHandlerRootView>
);

const layOut = (element: Parameters<typeof fireEvent>[0], layout: object) =>
  fireEvent(element, 'layout', { nativeEvent: { layout } });
/**
 * Gives the scroll view its size. The flight map takes the total width for its tooltip from it.
 */
const layOutView = (layout: object) => layOut(screen.UNSAFE_getByType(ScrollView), layout);
/**
 * The query returns null for a missing tooltip instead of throwing, so tests can also check that
 * none is there.
 */
const tooltip = () => screen.queryByTestId('seatTooltip');
/**
 * `act` lets React apply the state changes that the timers cause before the test goes on.
 */
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

const forWomen = 'This seat is reserved for female passengers.';
const forMen = 'This seat is reserved for male passengers.';

// The last column is "picked" if the app must get the seat, "nothing" if the press has no effect,
// and otherwise the text expected in the tooltip. The rows for both flags fix the order of the
// rules: a man is told about the female rule, everybody else about the male one.
test.each<[string, SelectablePassenger['gender'], object, string]>([
  ['free', undefined, {}, 'picked'],
  ['for women', 'F', { ladiesSeat: true }, 'picked'],
  ['for women', 'M', { ladiesSeat: true }, forWomen],
  ['for women', undefined, { ladiesSeat: true }, forWomen],
  ['for men', 'M', { malesSeat: true }, 'picked'],
  ['for men', 'F', { malesSeat: true }, forMen],
  ['for both', 'F', { ladiesSeat: true, malesSeat: true }, forMen],
  ['for both', 'M', { ladiesSeat: true, malesSeat: true }, forWomen],
  ['for both', undefined, { ladiesSeat: true, malesSeat: true }, forMen],
  ['taken', 'F', { available: false, malesSeat: true }, 'nothing'],
  ['held by Ravi and for women', 'M', { name: '8', ladiesSeat: true }, 'Ravi'],
])('a bus seat that is %s, tapped for a passenger of gender %s', (_, gender, fields, outcome) => {
  // `fields` comes last. In Ravi's row it renames the seat to 8, the only name with a holder.
  const seat = { type: 'SEAT', name: '7', available: true, baseFare: 200, ...fields };
  render(
    bus({
      data: [[seat]],
      activePassenger: { ...asha, gender },
      seatPassengerMap: { '8': { fullName: 'Ravi' } },
    }),
  );
  fireEvent.press(screen.getByTestId('Seats-0:0'));

  if (outcome === 'picked') {
    expect(onSeatPress).toHaveBeenCalledWith(
      expect.objectContaining({ ...seat, berth: 'lower', rowIndex: 0, columnIndex: 0 }),
    );
    // The warning is merged only into the tooltip on the screen, not into the one the app may
    // store.
    expect(onSeatPress.mock.calls[0][0].toolTip).not.toHaveProperty('msg');
  } else {
    expect(onSeatPress).not.toHaveBeenCalled();
  }
  const isTold = outcome !== 'picked' && outcome !== 'nothing';
  // A picked seat shows no tooltip here, because the mocked `onSeatPress` does not add a holder.
  expect(Boolean(tooltip())).toBe(isTold);
  if (isTold) expect(screen.getByText(outcome)).toBeVisible();
});

// The map is 384 wide and the tooltip 110. The middle seat gives 170 + 20 - 55 = 135. Centring on
// the last seat would give 289, so the limit 384 - 110 - 8 = 266 applies.
test.each([
  { seat: 'first', x: 4, left: 4 },
  { seat: 'middle', x: 170, left: 135 },
  // On a wide phone the last seat is less than half a tooltip away from the edge.
  { seat: 'last', x: 324, left: 266 },
])('the tooltip of the $seat seat in a row stays within the map', ({ x, left }) => {
  render(flight({ seatPassengerMap: { '1A': { fullName: 'Ravi' } } }));
  layOutView({ width: 384, height: 600 });
  layOut(screen.getByTestId('flightSeat-0:0'), { x, y: 0, width: 40, height: 40 });
  fireEvent.press(screen.getByTestId('flightSeat-0:0'));
  expect(tooltip()).toHaveStyle({ left });
  // The tooltip shows a price of 0 as an amount, while the tile has a text of its own for it.
  expect(screen.getByText('₹0')).toBeVisible();
});

test('each tap on a taken seat shows its passenger for two seconds', () => {
  const data = [['1A', '1B'].map((code) => ({ type: 'SEAT', code, isSeatAvailable: true }))];
  render(
    flight({ data, seatPassengerMap: { '1A': { fullName: 'Ravi' }, '1B': { fullName: 'Meera' } } }),
  );
  fireEvent.press(screen.getByTestId('flightSeat-0:0'));
  wait(1500);
  // This press starts a new period of two seconds. Meera's tooltip is still there at 3400 ms and
  // gone at 3500 ms; Ravi's timer, due at 2000 ms, must not remove it.
  fireEvent.press(screen.getByTestId('flightSeat-0:1'));
  wait(1900);
  expect(screen.getByText('Meera')).toBeVisible();
  wait(100);
  expect(tooltip()).toBeNull();
});

test('a tooltip disappears when the phone is turned, because the seat moves', () => {
  render(flight({ seatPassengerMap: { '1A': { fullName: 'Ravi' } } }));
  fireEvent.press(screen.getByTestId('flightSeat-0:0'));
  expect(tooltip()).toBeVisible();
  const window = Dimensions.get('window');
  // Swapping the sides changes the window's width, which is part of the map's key.
  act(() => Dimensions.set({ window: { ...window, width: window.height, height: window.width } }));
  expect(tooltip()).toBeNull();
  // Restores the window for the tests that follow, since `Dimensions` is shared.
  act(() => Dimensions.set({ window }));
});

test('a tooltip disappears when another flight is shown', () => {
  const seatPassengerMap = { '1A': { fullName: 'Ravi' } };
  render(flight({ seatPassengerMap }));
  fireEvent.press(screen.getByTestId('flightSeat-0:0'));
  // Seat 1A exists and has a holder on this flight too, so only the changed `activeStoppage` can
  // hide the tooltip.
  screen.rerender(flight({ seatPassengerMap, activeStoppage: 1 }));
  expect(tooltip()).toBeNull();
});

test("the tooltip of a passenger's seat appears when they become active, but not on another deck", () => {
  render(bus({}));
  layOutView({ width: 384, height: 600 });
  fireEvent.press(screen.getByTestId('Seats-0:0'));
  wait(2000);
  // Reuses the tooltip that the map gave to the app, just as an app would store it with the
  // passenger.
  const { toolTip } = onSeatPress.mock.calls[0][0];
  const seatPassengerMap = { '7': { fullName: 'Ravi' } };
  const ravi = { passengerId: '2', seatInfo: { toolTip } };

  // Nobody presses a seat here: the change of the active passenger alone must bring up the
  // tooltip.
  screen.rerender(bus({ seatPassengerMap, activePassenger: ravi }));
  expect(screen.getByText('₹210.50')).toBeVisible();
  wait(2000);

  // The app re-renders, for example for a countdown.
  screen.rerender(bus({ seatPassengerMap, activePassenger: { ...ravi } }));
  expect(tooltip()).toBeNull();

  // This deck has no seat 7, so Ravi's seat cannot be found on it, although he is still active.
  const data = [[{ type: 'SEAT', name: '21', available: true }]];
  screen.rerender(bus({ seatPassengerMap, data, activePassenger: { ...ravi } }));
  expect(tooltip()).toBeNull();
});

test('a tooltip belongs to one deck, and stays at its seat if the deck gets wider', () => {
  const data = [[{ type: 'SEAT', name: '7', available: true }]];
  const seatPassengerMap = { '7': { fullName: 'Ravi' } };
  const layOutSeat = (x: number) =>
    layOut(screen.getByTestId('Seats-0:0'), { x, y: 0, width: 32, height: 32 });
  render(bus({ data, seatPassengerMap }));
  layOutView({ width: 384, height: 600 });
  layOutSeat(100);
  fireEvent.press(screen.getByTestId('Seats-0:0'));
  // 100 + 32 / 2 - 110 / 2 = 61.
  expect(tooltip()).toHaveStyle({ left: 61 });

  // The holder of seat 7 stays in the map of passengers, so the tooltip has to go because the
  // deck's seats changed.
  screen.rerender(bus({ data: [[{ type: 'SEAT', name: '21' }]], seatPassengerMap }));
  expect(tooltip()).toBeNull();

  // This is the stored position from the narrow deck. It is outdated on purpose: after the deck
  // has grown, the seat is at 300 and not at 100.
  const toolTip = { name: '7', totalWidth: 300, x: 100, y: 0, seatWidth: 32, seatHeight: 32 };
  const ravi = {
    passengerId: '2',
    seatInfo: { toolTip: { ...toolTip, width: 110, height: 44, seatPrice: 0 } },
  };
  const wider = { data, seatPassengerMap, seatContainerWidth: 500 };
  screen.rerender(bus(wider));
  // The seat has to report its new position before Ravi becomes active, because the tooltip is
  // placed at that moment.
  layOutSeat(300);
  screen.rerender(bus({ ...wider, activePassenger: ravi }));
  // 300 + 16 - 55 = 261. The stored position would give 61.
  expect(tooltip()).toHaveStyle({ left: 261 });
});

// `data` has a missing line and a missing place. The test IDs show that the seat keeps its indexes
// 1:1, so nothing is moved up to fill the holes. The cast is needed because the types do not allow
// null here.
test('a missing seat leaves a gap in its row', () => {
  const seat = { type: 'SEAT', code: '1C', isSeatAvailable: true };
  render(flight({ data: [null, [null, seat]] as never }));
  expect(screen.getByTestId('flightSeat-1:1')).toBeVisible();
  screen.rerender(bus({ data: [null, [null, { type: 'SEAT', name: '7' }]] as never }));
  expect(screen.getByTestId('Seats-1:1')).toBeVisible();
});

test('a seat map works with read-only records', () => {
  // `usePlaces` cannot write the indexes into a frozen record, so the app can get them only from
  // the copy made at the press.
  const seat = Object.freeze({ type: 'SEAT', code: '1A', isSeatAvailable: true, price: 999 });
  render(flight({ data: [[{ type: 'AISLE' }, seat]] }));
  fireEvent.press(screen.getByTestId('flightSeat-0:1'));
  expect(onSeatPress).toHaveBeenCalledWith(
    expect.objectContaining({ code: '1A', rowIndex: 0, columnIndex: 1 }),
  );
});

/**
 * The props that the app passes after the user has chosen a seat. Only the places are the same
 * objects as before.
 */
const renewed = { activePassenger: { ...asha, seatDetails: [] }, onSeatPress: () => {} };

// `places` is the number of tiles drawn, without aisles and gaps. `after` holds a new passenger, a
// new callback and a new map of holders, but the same `data`.
test.each([
  {
    map: 'bus',
    before: bus(busSeatSelectionProps),
    after: bus({
      ...busSeatSelectionProps,
      ...renewed,
      seatPassengerMap: { ...busSeatSelectionProps.seatPassengerMap, '2': asha },
    }),
    seat: 'Seats-2:0',
    places: 31,
  },
  {
    map: 'flight',
    before: flight({ ...seatSelectionsProps, seatPassengerMap: {} }),
    after: flight({ ...seatSelectionsProps, ...renewed, seatPassengerMap: { '1F': asha } }),
    seat: 'flightSeat-0:6',
    places: 164,
  },
])(
  'choosing a place in the $map renders only that place again',
  ({ before, after, seat, places }) => {
    // Forgets the tiles that earlier tests have drawn.
    const tile = jest.mocked(SeatTile).mockClear();
    render(before);
    expect(tile).toHaveBeenCalledTimes(places);
    fireEvent.press(screen.getByTestId(seat));
    screen.rerender(after);
    // Only the chosen seat's `isSelected` has changed. The count would be higher if a cell got a
    // prop with a new identity, for example an unstable `onPress`.
    expect(tile).toHaveBeenCalledTimes(places + 1);
  },
);
