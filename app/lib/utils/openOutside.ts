import { logError } from '@tarvilo/base';
import { Linking } from 'react-native';

/** Opens a link outside the app. If no app can open it, nothing happens. */
export function openOutside(link: string) {
  Linking.openURL(link).catch((error) => logError('Nothing takes a link', error));
}
