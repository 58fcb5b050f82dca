import { type AlertButton } from 'react-native';

/**
 * Browsers offer only "OK" and "Cancel". "OK" runs the last button that is not the cancel button.
 */
export function showAlert(title: string, text?: string, buttons: AlertButton[] = []) {
  const message = [title, text].filter(Boolean).join('\n\n');
  const [first] = buttons;
  if (buttons.length < 2) {
    window.alert(message);
    first?.onPress?.();
    return;
  }
  const cancelButton = buttons.find(({ style }) => style === 'cancel') ?? first;
  const action = buttons.findLast((button) => button !== cancelButton);
  const pressed = window.confirm(message) ? action : cancelButton;
  pressed?.onPress?.();
}
