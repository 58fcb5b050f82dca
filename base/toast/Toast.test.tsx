/*
 * Drives messages from `Toast.show` through the delay to the mounted `ToastHost`, and checks
 * where, how and how long they appear. Fake timers control both the delay and the animation, so
 * the waits add up to exact moments in a message's life.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { Keyboard, Text, View } from 'react-native';
import { Toast } from './Toast';
import { ToastHost } from './ToastHost';

/**
 * All four colors differ, so a mix-up of text and background or of info and error fails the test.
 */
const colors = {
  infoToastBackgroundColor: 'black',
  errorToastBackgroundColor: 'red',
  infoToastTextColor: 'white',
  errorToastTextColor: 'yellow',
};

const App = () => Toast.init(colors);

const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

beforeEach(() => jest.useFakeTimers());

test.each([
  { isError: false, isKeyboardUp: false, backgroundColor: 'black', color: 'white', edge: 'bottom' },
  { isError: true, isKeyboardUp: true, backgroundColor: 'red', color: 'yellow', edge: 'top' },
])('$edge, in $backgroundColor', ({ isError, isKeyboardUp, backgroundColor, color, edge }) => {
  render(<App />);
  Toast.show('Payment failed', isError);
  wait(499);
  expect(screen.queryByText('Payment failed')).toBeNull();

  // The keyboard changes only after 499 ms, because its state must be read when the message
  // appears, not when `show` is called.
  jest.spyOn(Keyboard, 'isVisible').mockReturnValue(isKeyboardUp);
  wait(1);

  expect(screen.getByText('Payment failed')).toHaveStyle({ color });
  expect(screen.root).toHaveStyle({ [edge]: 0 });
  expect(screen.getByTestId('toast')).toHaveStyle({ backgroundColor });
});

test('a message stays when the app renders again, and disappears after its time', () => {
  render(<App />);
  Toast.show('Failed to load', true, 10000);
  wait(500);

  screen.rerender(<App />);
  // The message takes 250 ms to enter, stays for 10000 and leaves in 250, so it ends after 10500
  // ms: still there now, gone after another 1000.
  wait(10000);
  expect(screen.getByText('Failed to load')).toBeTruthy();

  wait(1000);
  expect(screen.queryByText('Failed to load')).toBeNull();
});

test('the next message replaces the first and gets its full time', () => {
  render(<App />);
  Toast.show('First');
  wait(3000);
  Toast.show('Second');
  // "First" would have ended 4000 ms after the start. "Second" replaces it at 3500, and stopping
  // the old animation must not clear the new message.
  wait(500);
  expect(screen.queryByText('First')).toBeNull();

  wait(2500);
  expect(screen.getByText('Second')).toBeTruthy();
});

test('a dialog shows the messages that come while it is open', () => {
  // The order matters: the dialog's host mounts after the one in `App`, so it is the last in the
  // list and gets the messages.
  const draw = (isOpen: boolean) => (
    <>
      <Text>Screen</Text>
      <App />
      <View testID="dialog">{isOpen && <ToastHost />}</View>
    </>
  );
  render(draw(true));
  Toast.show('Wrong password', true);
  wait(500);
  within(screen.getByTestId('dialog')).getByText('Wrong password');

  // Closing the dialog removes its host, which makes the one in `App` the last again.
  screen.rerender(draw(false));
  Toast.show('Signed in');
  wait(500);
  screen.getByText('Signed in');
});

test('hiding ends only the message on screen', () => {
  render(<App />);
  const retry = () => <Text onPress={Toast.hide}>Try again</Text>;
  Toast.show('Failed to load', true, 10000, retry, (progress) => ({ opacity: progress }));
  wait(500);
  // This message is still waiting for its delay when the button is pressed, and hiding does not
  // cancel that timer.
  Toast.show('Please try again later', true);

  fireEvent.press(screen.getByText('Try again'));
  expect(screen.queryByText('Failed to load')).toBeNull();

  wait(500);
  expect(screen.getByText('Please try again later')).toBeTruthy();
});
