import { type AlertButton } from 'react-native';

/** Browsers write their own words on the buttons: "OK" stands for the last one that is no way out. */
export function showAlert(title: string, text?: string, buttons: AlertButton[] = []) {
  const message = [title, text].filter(Boolean).join('\n\n');
  const [first] = buttons;
  if (buttons.length < 2) {
    window.alert(message);
    first?.onPress?.();
    return;
  }
  const wayOut = buttons.find(({ style }) => style === 'cancel') ?? first;
  const action = buttons.findLast((button) => button !== wayOut);
  const pressed = window.confirm(message) ? action : wayOut;
  pressed?.onPress?.();
}
