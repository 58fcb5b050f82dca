import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { type ReactTestRendererJSON } from 'react-test-renderer';
import { ProgressBar } from './ProgressBar';
import { SnackBar } from './SnackBar';

jest.useFakeTimers();

const pass = (milliseconds: number) => act(() => void jest.advanceTimersByTime(milliseconds));

describe('snack bar', () => {
  const onHide = jest.fn();
  const onButtonPress = jest.fn();
  const button = () => screen.getByTestId('snackBarButton', { includeHiddenElements: true });
  const isShown = () => screen.queryByText('Saved') !== null;

  const bar = (props: object) => (
    <SnackBar
      message="Saved"
      buttonText="Undo"
      duration={1000}
      onHide={onHide}
      onButtonPress={onButtonPress}
      {...props}
    />
  );

  beforeEach(() => {
    jest.clearAllMocks();
    jest.spyOn(console, 'log').mockImplementation();
  });

  test('stays for its full time, even if `visible` changes', () => {
    render(bar({ visible: false }));
    expect(isShown()).toBe(false);

    screen.rerender(bar({ visible: true }));
    screen.rerender(bar({ visible: false }));
    pass(999);
    expect(isShown()).toBe(true);
    fireEvent.press(button());
    expect(onButtonPress).toHaveBeenCalledTimes(1);

    pass(1);
    expect(isShown()).toBe(false);
    expect(onHide).toHaveBeenCalledTimes(1);
    fireEvent.press(button());
    expect(onButtonPress).toHaveBeenCalledTimes(1);
  });

  test('showing the bar again does not stop the first timer', () => {
    const later = jest.fn();
    render(bar({ visible: true }));
    pass(600);
    screen.rerender(bar({ visible: true, onHide: later }));
    pass(400);
    expect(isShown()).toBe(false);
    pass(600);
    expect([onHide, later].map((callback) => callback.mock.calls.length)).toEqual([1, 1]);
  });

  test('clears its timers when it unmounts', () => {
    render(bar({ visible: true }));
    screen.unmount();
    pass(1000);
    expect(onHide).not.toHaveBeenCalled();
  });
});

test.each([
  { current: 1, limit: 4, width: '25%' },
  { current: 1, limit: 0, width: '50%' },
  { current: 9, limit: 4, width: '100%' },
  { current: -1, limit: 4, width: '0%' },
])('progress of $current out of $limit fills $width', ({ current, limit, width }) => {
  render(<ProgressBar current={current} limit={limit} style={{ height: 0, width: 50 }} />);
  pass(400);
  expect(screen.getByRole('progressbar')).toHaveStyle({ height: 20, width: '100%' });
  const [fill] = (screen.toJSON() as ReactTestRendererJSON).children as ReactTestRendererJSON[];
  expect(StyleSheet.flatten(fill?.props['style'])).toMatchObject({ width });
});
