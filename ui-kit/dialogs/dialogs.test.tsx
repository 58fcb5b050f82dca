/*
 * Tests both dialogs through what a user sees and presses. The cases cover when `ReasonModal`
 * submits or shows its message, and which URL `SupportDialog` opens.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { ReasonModal } from './ReasonModal';
import { SupportDialog } from './SupportDialog';

const user = userEvent.setup();
/**
 * Has to equal `Strings.reasonToProceed`, which the dialog shows because these tests pass no
 * `error`.
 */
const MESSAGE = 'Please enter a reason to proceed';

test('a required reason must be entered before it is submitted', async () => {
  const onSubmit = jest.fn();
  render(<ReasonModal onSubmit={onSubmit} />);
  const field = screen.getByLabelText('Comments');
  // Two spaces count as missing, because the check trims the text.
  fireEvent.changeText(field, '  ');
  fireEvent(field, 'blur');
  expect(screen.getByText(MESSAGE)).toBeVisible();
  await user.press(screen.getByText('Submit'));
  expect(onSubmit).not.toHaveBeenCalled();

  // Typing alone leaves the message in place. The check on the next press removes it, and the text
  // is submitted with its spaces.
  fireEvent.changeText(field, ' late ');
  await user.press(screen.getByText('Submit'));
  expect(onSubmit).toHaveBeenCalledWith(' late ');
  expect(screen.queryByText(MESSAGE)).toBeNull();
});

test('an optional reason may be empty', async () => {
  const onSubmit = jest.fn();
  render(<ReasonModal reasonRequired={false} onSubmit={onSubmit} />);
  await user.press(screen.getByText('Submit'));
  expect(onSubmit).toHaveBeenCalledWith('');
});

test('a new value replaces the text and removes the error message', async () => {
  render(<ReasonModal />);
  // The text is still empty, so this press brings up the message that the new value must remove.
  await user.press(screen.getByText('Submit'));
  screen.rerender(<ReasonModal value="Weather" />);
  expect(screen.getByLabelText('Comments').props.value).toBe('Weather');
  expect(screen.queryByText(MESSAGE)).toBeNull();
});

test('a support number is passed to the dialler unchanged, and a missing dialler causes no error', async () => {
  // The rejected promise plays a device that cannot make calls, and `dial` has to catch it.
  const openURL = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('No dialler'));
  render(<SupportDialog supportDetails={[{ name: 'Bookings', value: '1800 000-001' }]} />);
  await user.press(screen.getByText('Bookings'));
  expect(openURL).toHaveBeenCalledWith('tel:1800 000-001');
});
