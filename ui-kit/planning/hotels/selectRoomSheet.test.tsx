/*
 * Plays sequences of presses on the sheet and checks what reaches `onApply` and which message is
 * left. Presses are written as names separated by commas, which `controls` turns into elements.
 * Two further tests change the props of a rendered sheet to check when its draft is replaced.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SelectRoomSheet } from './SelectRoomSheet';

const onApply = jest.fn();
// The mock is shared by all tests here, so calls of one would otherwise count in the next.
beforeEach(() => onApply.mockClear());

const sheet = (roomData?: number[], visible = true) => (
  <GestureHandlerRootView>
    <SelectRoomSheet roomData={roomData} visible={visible} onApply={onApply} />
  </GestureHandlerRootView>
);

/**
 * Functions rather than elements, because rooms come and go between presses and each lookup must
 * see the current rows.
 */
const controls: Record<string, () => Parameters<typeof userEvent.press>[0]> = {
  '-1': () => screen.getAllByTestId('minusIcon')[0]!,
  '-2': () => screen.getAllByTestId('minusIcon')[1]!,
  '+1': () => screen.getAllByTestId('plusIcon')[0]!,
  '+2': () => screen.getAllByTestId('plusIcon')[1]!,
  'fewer rooms': () => screen.getByTestId('removeRoomTest'),
  'more rooms': () => screen.getByTestId('addRoomTest'),
  apply: () => screen.getByText('Apply'),
};

/**
 * Undefined when no message is shown.
 */
const error = () => screen.queryByText(/to proceed/)?.props.children;
const missing = (count: number) => `Add ${count} more traveler(s) to proceed.`;

// Columns: starting rooms, presses, lists passed to `onApply`, remaining message. In the seventh
// row `[2, 3]` becomes `[2]`, `[2, 1]`, `[2, 2]` and `[2, 3]`; the third `+2` has no effect since
// nobody is missing.
test.each<[number[], string, number[][], string | undefined]>([
  [[2, 3], 'apply', [[2, 3]], undefined],
  [[2, 3], '+1, more rooms, apply', [[2, 3]], undefined],
  [[2, 3], '-2, apply', [], missing(1)],
  [[2, 3], '-2, apply, +1', [], missing(1)],
  [[2, 3], '-2, apply, +1, apply', [[3, 2]], undefined],
  [[2, 3], 'fewer rooms, apply, more rooms', [], missing(3)],
  [[2, 3], 'fewer rooms, more rooms, +2, +2, +2, apply', [[2, 3]], undefined],
  [[1], '-1, fewer rooms, apply', [[1]], undefined],
  // A room has at most four travellers, and there are at most six rooms.
  [[4, 2], '-2, +1, apply', [], missing(1)],
  [[2, 1, 1, 1, 1, 1], '-1, more rooms, apply', [], missing(1)],
])('rooms for %j, pressed: %s', async (roomData, presses, applied, message) => {
  render(sheet(roomData));
  for (const press of presses.split(', ')) await userEvent.press(controls[press]!());
  // Each list is wrapped once more because a mock records the arguments of a call as an array. An
  // empty column means no call at all.
  expect(onApply.mock.calls).toEqual(applied.map((rooms) => [rooms]));
  expect(error()).toBe(message);
});

test.each([
  { change: 'a new list of the same rooms', next: sheet([2, 3]) },
  { change: 'closing', next: 'closed' as const },
])('$change discards changes that were not applied', async ({ next }) => {
  // Kept in a variable so that the closing case passes the identical list and changes `visible`
  // alone.
  const roomData = [2, 3];
  render(sheet(roomData));
  await userEvent.press(controls['fewer rooms']!());
  await userEvent.press(controls.apply!());
  expect(error()).toBe(missing(3));

  screen.rerender(next === 'closed' ? sheet(roomData, false) : next);
  expect(error()).toBeUndefined();
  // The draft had lost a room, so this succeeds only if it was reset.
  await userEvent.press(controls.apply!());
  expect(onApply).toHaveBeenCalledWith([2, 3]);
});

test('rooms that arrive late are shown', async () => {
  render(sheet());
  expect(screen.queryByText('Apply')).toBeNull();
  screen.rerender(sheet([2, 3]));
  await userEvent.press(controls.apply!());
  expect(onApply).toHaveBeenCalledWith([2, 3]);
});
