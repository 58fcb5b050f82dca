/*
 * Renders a text field on its own and checks, through the styles of its label and the calls to its
 * handlers, how focus, text and errors change it. Text reaches the field in two ways: from the
 * caller through `value`, or from typing, which the field remembers itself. Several tests run the
 * same steps for both. Events are fired by hand, so a test can send a text without a focus event
 * before it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Keyboard, Text } from 'react-native';
import { Color } from '../theme/color';
import { TextField, type TextFieldProps } from './TextField';

/**
 * The label is looked up even if it is hidden from accessibility. The input is found by its own
 * `aria-label`, which the field fills from the same `label`.
 */
const label = () => screen.getByText('Name', { includeHiddenElements: true });
const input = () => screen.getByLabelText('Name');

const AT_REST = { fontSize: 14, top: 22, left: -4 };
const RAISED = { fontSize: 12, top: -1, left: -4 };
const icon = <Text>+91</Text>;

/**
 * `labelDirtyLeft` counts only next to an icon. With -52 and no icon the raised label stays at -4.
 * With an icon and no `labelDirtyLeft` it moves to -28.
 */
const places: [string, TextFieldProps, object][] = [
  ['empty', { value: '' }, AT_REST],
  ['empty, with an icon', { icon }, AT_REST],
  ['filled', { value: 'Asha' }, RAISED],
  ['filled at first', { defaultValue: 'Asha' }, RAISED],
  ['with a hint', { value: '', placeholder: 'As in your passport' }, RAISED],
  ['filled, without an icon to pass', { value: 'Asha', labelDirtyLeft: -52 }, RAISED],
  ['filled, with an icon', { value: 'Asha', icon }, { ...RAISED, left: -28 }],
  ['filled, wide icon', { value: 'Asha', icon, labelDirtyLeft: -52 }, { ...RAISED, left: -52 }],
];

test.each(places)('the label of a field that is %s', (_, props, place) => {
  render(<TextField label="Name" {...props} />);
  expect(label()).toHaveStyle(place);
});

test.each([
  ['controlled', { value: '' }, { value: 'Asha' }],
  ['on its own', {}, {}],
])('the label of a field that is %s makes room for the text', (_, empty, filled) => {
  render(<TextField label="Name" {...empty} />);
  fireEvent(input(), 'focus');
  expect(label()).toHaveStyle({ ...RAISED, color: Color.DODGER_BLUE });

  fireEvent(input(), 'blur');
  expect(label()).toHaveStyle({ ...AT_REST, color: Color.GREY_PURPLE });

  // In the controlled case the typed text alone raises nothing, because `value` is still ''. The
  // new props on the next line do it.
  fireEvent.changeText(input(), 'Asha');
  screen.rerender(<TextField label="Name" {...filled} />);
  fireEvent(input(), 'blur');
  expect(label()).toHaveStyle({ ...RAISED, color: Color.GREY_PURPLE });
});

test('null from the caller clears the text', () => {
  render(<TextField label="Name" value="Asha" />);
  screen.rerender(<TextField label="Name" value={null} />);
  expect(input()).toHaveDisplayValue('');
  expect(label()).toHaveStyle(AT_REST);
});

test('a text that the browser fills in does not look focused', () => {
  render(<TextField label="Name" />);
  fireEvent.changeText(input(), 'Asha');
  expect(label()).toHaveStyle({ ...RAISED, color: Color.GREY_PURPLE });
});

test('leaving the field reports its text, its value and its label', () => {
  const calls = { onEndEditing: jest.fn(), onBlur: jest.fn(), onBlurType: jest.fn() };
  render(<TextField label="Name" value="Asha" {...calls} />);
  fireEvent(input(), 'blur');
  expect(calls.onEndEditing).toHaveBeenCalledWith('Asha');
  expect(calls.onBlur).toHaveBeenCalledWith('Asha');
  expect(calls.onBlurType).toHaveBeenCalledWith('Asha', 'Name');
});

test('closing the keyboard blurs the field on Android', () => {
  // The spy must exist before the focus event, because the effect hands `Keyboard.dismiss` itself
  // to the listener at that moment.
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  render(<TextField label="Name" />);
  // The field listens only while it is focused, so this first event reaches no listener.
  act(() => DeviceEventEmitter.emit('keyboardDidHide'));
  expect(dismiss).not.toHaveBeenCalled();

  fireEvent(input(), 'focus');
  act(() => DeviceEventEmitter.emit('keyboardDidHide'));
  expect(dismiss).toHaveBeenCalledTimes(1);
});

test('an error colours the message always, but the label only if there is a text', () => {
  render(<TextField label="Name" value="" error helperText="Enter a name" />);
  expect(label()).toHaveStyle({ color: Color.GREY_PURPLE });
  expect(screen.getByText('Enter a name')).toHaveStyle({ color: Color.PASTEL_RED });

  screen.rerender(<TextField label="Name" value="7" error helperText={<Text>Letters</Text>} />);
  expect(label()).toHaveStyle({ color: Color.PASTEL_RED });
  expect(screen.getByText('Letters')).not.toHaveStyle({ color: Color.PASTEL_RED });
});
