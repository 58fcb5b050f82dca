/*
 * Replaces the browser's two dialogs and checks which button's `onPress` runs for each answer.
 */
import { type AlertButton } from 'react-native';
import { showAlert } from './showAlert';

const pressed = jest.fn();
const button = (text: string, style?: AlertButton['style']): AlertButton => ({
  text,
  style,
  // Records the button's own text, so the expected list shows both which button ran and that no
  // other did.
  onPress: () => pressed(text),
});

beforeEach(() => pressed.mockClear());

// With no cancel style, the first button takes that role, so refusing presses `No`.
test.each([
  ['one button', [button('Fine')], true, ['Fine']],
  ['yes', [button('Later', 'cancel'), button('Upgrade')], true, ['Upgrade']],
  ['no', [button('Later', 'cancel'), button('Upgrade')], false, ['Later']],
  ['no, cancel last', [button('Leave'), button('Stay', 'cancel')], false, ['Stay']],
  ['yes, cancel last', [button('Leave'), button('Stay', 'cancel')], true, ['Leave']],
  ['no style at all', [button('No'), button('Yes')], false, ['No']],
  ['no buttons', undefined, true, []],
])('%s', (_, buttons, answer, expected) => {
  jest.spyOn(window, 'alert').mockImplementation();
  jest.spyOn(window, 'confirm').mockReturnValue(answer);
  showAlert('Title', 'Text', buttons);
  expect(pressed.mock.calls.flat()).toEqual(expected);
});
