/*
 * Checks the colours of `Button` for combinations of its type and states, then its presses and its
 * handling of children. The colours are read from the flattened styles, so the tests see the
 * result after later styles have replaced earlier ones. The test ids that `Button` and `FText`
 * build from the label are used to find the elements.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { StyleSheet, View } from 'react-native';
import { Color } from '../theme/color';
import { Button, type ButtonProps } from './Button';

/**
 * Each row has the props, the expected container and the expected label colour. The rows with two
 * states fix which style wins: a selected and disabled secondary button takes its background from
 * `disabled` but keeps the border of 0.5 from `selectedSecondary`.
 */
const looks: [ButtonProps, { backgroundColor: string; borderWidth?: number }, label: string][] = [
  [{}, { backgroundColor: Color.SUN_YELLOW }, Color.DARK],
  [{ selected: true }, { backgroundColor: Color.SUN_YELLOW, borderWidth: 0 }, Color.DODGER_BLUE],
  [{ disabled: true }, { backgroundColor: Color.HAWKES_BLUE }, Color.WHITE],
  [{ type: 'SECONDARY' }, { backgroundColor: Color.WHITE_3 }, Color.DODGER_BLUE],
  [
    { type: 'SECONDARY', selected: true },
    { backgroundColor: Color.ICE_BLUE, borderWidth: 0.5 },
    Color.DODGER_BLUE,
  ],
  [
    { type: 'SECONDARY', selected: true, disabled: true },
    { backgroundColor: Color.HAWKES_BLUE, borderWidth: 0.5 },
    Color.DODGER_BLUE,
  ],
  [
    { type: 'NO_COLOR', disabled: true },
    { backgroundColor: Color.WHITE, borderWidth: 1 },
    Color.TWILIGHT_BLUE,
  ],
  [{ textStyle: { color: 'red' } }, { backgroundColor: Color.SUN_YELLOW }, 'red'],
  [
    { textStyle: { color: 'red' }, selected: true },
    { backgroundColor: Color.SUN_YELLOW, borderWidth: 0 },
    Color.DODGER_BLUE,
  ],
];

test.each(looks)('%j', (props, container, label) => {
  render(<Button {...props}>Pay</Button>);
  const { backgroundColor, borderWidth } = StyleSheet.flatten(
    screen.getByTestId('Button:Pay').props.style,
  );
  // `toEqual` ignores properties that are undefined, so a row without `borderWidth` expects that
  // the button sets none.
  expect({ backgroundColor, borderWidth }).toEqual(container);
  expect(StyleSheet.flatten(screen.getByText('Pay').props.style).color).toBe(label);
});

test('reports a press with its event, but not while disabled', async () => {
  const onPress = jest.fn();
  render(<Button onPress={onPress}>Pay</Button>);
  await userEvent.press(screen.getByRole('button', { name: 'Pay' }));
  expect(onPress).toHaveBeenCalledWith(expect.objectContaining({ nativeEvent: expect.anything() }));

  // Without this, the press from the first half of the test would still count in the last check.
  onPress.mockClear();
  screen.rerender(
    <Button onPress={onPress} disabled>
      Pay
    </Button>,
  );
  await userEvent.press(screen.getByRole('button', { name: 'Pay' }));
  expect(onPress).not.toHaveBeenCalled();
});

test('joins a label that has several parts', () => {
  render(<Button>Pay {5}</Button>);
  // Both ids contain the whole label "Pay 5", which shows that the text and the number became one
  // text.
  expect(screen.getByTestId('Button:Pay 5')).toContainElement(screen.getByTestId('FText-Pay 5'));
});

test('renders other content unchanged', () => {
  render(
    <Button accessibilityLabel="Close">
      <View testID="cross" />
    </Button>,
  );
  // A child that is a component gives no label, so the id ends after the colon.
  expect(screen.getByTestId('Button:')).toContainElement(screen.getByTestId('cross'));
  expect(screen.queryByTestId(/^FText-/)).toBeNull();
});
