import { Alert, type AlertButton } from 'react-native';

/** The system's own alert. A touch outside does not close it, so one of the buttons is pressed. */
export function showAlert(title: string, text?: string, buttons?: AlertButton[]) {
  Alert.alert(title, text, buttons, { cancelable: false });
}
