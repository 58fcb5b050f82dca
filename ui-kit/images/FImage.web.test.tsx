/*
 * Runs the `<img>` version of `FImage` in a page with fake timers to check how it recovers from
 * failed loads.
 */
import { act } from 'react';
import { FImage } from './FImage';

jest.useFakeTimers();
// Without this flag React warns that the environment does not support `act`.
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
const { createRoot } = jest.requireActual('react-dom/client');

const page = document.createElement('main');
const picture = () => page.querySelector('img');
const fail = () => act(() => void picture()?.dispatchEvent(new Event('error')));

test.each([
  ['after a pause', () => void jest.advanceTimersByTime(2000)],
  ['when the browser is online again', () => void window.dispatchEvent(new Event('online'))],
])('a picture that has failed is loaded again %s', (_, goOn) => {
  jest.spyOn(console, 'log').mockImplementation();
  const root = createRoot(page);
  act(() => root.render(<FImage source={{ uri: 'logo.svg' }} />));
  fail();
  expect(picture()).toBeNull();
  act(goOn);
  expect(picture()?.getAttribute('src')).toBe('logo.svg');
  // Each failure doubles the time until the next request.
  fail();
  // The second failure waits 1000 * 2 ** 2 = 4000 ms, so after 2000 ms the picture is still
  // absent.
  act(() => void jest.advanceTimersByTime(2000));
  expect(picture()).toBeNull();
  act(() => root.unmount());
});
