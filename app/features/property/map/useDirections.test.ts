/*
 * Runs `useDirections` against the demo server, whose answers `steer` can delay or make fail. The
 * tests cover answers in the wrong order, closing, and searches that bring no route.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { findPlacesInDemo } from '#test/demoServer';
import { useDirections } from './useDirections';

const steer = findPlacesInDemo();

const hotel = { latitude: 26.9, longitude: 75.8 };
const north = { text: 'Kesarpur', latitude: 27, longitude: 75.8 };
const overseas = { text: 'Far away', latitude: -60, longitude: -40 };

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
});

test('shows the route from the last picked place, even if an older answer comes later', async () => {
  // Delays just the first request, so the answer for `overseas` comes after the one for `north`.
  await steer({ do: 'delay', milliseconds: 300, times: 1 });
  const { result } = renderHook(() => useDirections(hotel));
  act(() => result.current.startFrom(overseas));
  act(() => result.current.startFrom(north));
  await waitFor(() => expect(result.current.found?.distance).toBe(14.2));
  expect(result.current.found?.path.at(-1)).toEqual(hotel);
  // Waits longer than the delay of 300 milliseconds, so the late answer has had time to do harm
  // before the last check.
  await new Promise((resolve) => setTimeout(resolve, 400));
  expect(result.current).toMatchObject({ label: 'Kesarpur', origin: north, isLoading: false });

  act(() => result.current.close());
  expect(result.current).toMatchObject({ origin: undefined, found: undefined });
});

test.each([
  ['no road leads there', {}],
  ['the vendor fails', { do: 'fail', match: 'directions' }],
])('keeps the last route if %s', async (_, effect) => {
  const { result } = renderHook(() => useDirections(hotel));
  act(() => result.current.startFrom(north));
  await waitFor(() => expect(result.current.found).toBeDefined());
  // The empty effect of the first case relies on the server having no route from `overseas`.
  await steer(effect);
  act(() => result.current.startFrom(overseas));
  // Proves that the second search has begun. Otherwise the wait below could succeed at once,
  // before anything was tried.
  expect(result.current.isLoading).toBe(true);
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  expect(result.current).toMatchObject({
    label: 'Kesarpur',
    origin: north,
    found: { distance: 14.2 },
  });
});
