import { logError } from '@tarvilo/base';
import { Linking } from 'react-native';

/** Hands a link to whatever takes it outside the app. Where nothing does, the guest just goes on. */
export function openOutside(link: string) {
  Linking.openURL(link).catch((error) => logError('Nothing takes a link', error));
}
