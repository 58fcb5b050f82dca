/*
 * Checks which texts the countdown shows while it runs, after it ends and when there is no timer.
 * Each case stores search results, draws the component on a screen and reads the texts from it.
 */
import { act, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { openStore } from '#test/store';
import { fetchSRPDataSuccess, srpReducer } from '../slice';
import { type TimerDetails } from '../types';
import { HurryUpTimer } from './HurryUpTimer';

beforeEach(() => {
  jest.useFakeTimers();
  // This clock runs fast, and the library that renders the texts warns of quick changes.
  jest.spyOn(console, 'warn').mockImplementation();
});

function openTimer(timerDetails?: TimerDetails) {
  const { store, drawScreen } = openStore({ srpReducer });
  const srpData = { properties: [], totalProperties: 1, filters: {}, timerDetails };
  store.dispatch(fetchSRPDataSuccess({ srpData, page: 1 }));
  drawScreen('Srp', HurryUpTimer);
}

const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
/**
 * The pattern skips elements without text, and `flat` with `join` gives one string for a single
 * child as well as for several.
 */
const readTexts = () =>
  screen.queryAllByText(/./).map(({ props }) => [props.children].flat().join(''));

const texts = { initialMsg: 'Ends in', finalMsg: 'Book soon' };

// `duration` is in minutes: 90 is 01:30:00, which reads 01:29:59 after 1 second. A duration of 1
// ends after 60 seconds, so these rows wait 61.
test.each<[string, TimerDetails | undefined, number, string[]]>([
  ['the time left', { ...texts, duration: 90 }, 1, ['Ends in', ' 01:29:59']],
  ['that the time is over', { ...texts, duration: 1 }, 61, ['Book soon']],
  ['only the time without texts', { duration: 90 }, 1, [' 01:29:59']],
  ['nothing after that', { duration: 1 }, 61, []],
  ['nothing without a timer', undefined, 0, []],
])('shows %s', async (_, timerDetails, seconds, expected) => {
  openTimer(timerDetails);
  await wait(seconds);
  expect(readTexts()).toEqual(expected);
});

test('shows the right time when the guest comes back from another app', () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  openTimer({ duration: 90 });
  // Phones stop the timer while another app is open.
  jest.setSystemTime(Date.now() + 10 * 60_000);
  // Calls the listeners as the phone would. No timer has run meanwhile, so 90 minus 10 minutes can
  // come only from reading the clock again.
  act(() => listen.mock.calls.forEach(([, listener]) => listener('active')));
  expect(readTexts()).toEqual([' 01:20:00']);
});
