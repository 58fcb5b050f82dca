import { Alert, type AlertButton } from 'react-native';

/** The system's alert. A press outside does not close it, so the guest must choose a button. */
export function showAlert(title: string, text?: string, buttons?: AlertButton[]) {
  Alert.alert(title, text, buttons, { cancelable: false });
}
