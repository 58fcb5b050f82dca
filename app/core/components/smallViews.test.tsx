/*
 * Tests three small views: the limits of a rating share, the timers of the loading dots, and the
 * text colour of rendered HTML.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Color } from '#/lib/theme/color';
import { DotLoader } from './DotLoader';
import { FRenderHTML } from './FRenderHTML';
import { RatingBar } from './RatingBar';
// Import the lazy component now: loading it later takes longer than a test waits.
import './HtmlSnippet';

test.each([
  [-5, 0],
  [36, 36],
  [130, 100],
])('a share of %i%% is shown as %i%%', (percentage, shown) => {
  render(<RatingBar rating={4} percentage={percentage} />);
  screen.getByLabelText(`4 stars: ${shown}%`);
});

test('the dots stop when they unmount', () => {
  jest.useFakeTimers();
  render(<DotLoader />);
  act(() => jest.advanceTimersByTime(300));
  screen.unmount();
  jest.advanceTimersByTime(100);
  // The extra 100 ms let a leftover timer fire. One that keeps repeating would still be counted
  // here.
  expect(jest.getTimerCount()).toBe(0);
  jest.useRealTimers();
});

test.each([
  [undefined, Color.DARK],
  [{ color: 'red' }, 'red'],
])('HTML with the style %j has the colour %s', async (baseStyle, color) => {
  // Without a `baseStyle` the text must get the default dark colour, and a given colour replaces
  // it.
  render(<FRenderHTML source={{ html: '<h3>Two nights</h3>' }} baseStyle={baseStyle} />);
  expect(await screen.findByText('Two nights')).toHaveStyle({ color });
});
