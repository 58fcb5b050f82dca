import { logError } from '@tarvilo/base';
import { Linking } from 'react-native';

/** The system brings the link back, so it takes the same road as one from outside. */
export async function openAppLink(link: string) {
  try {
    if (await Linking.canOpenURL(link)) await Linking.openURL(link);
    else console.log(`Cannot open URI: ${link}`);
  } catch (error) {
    logError(`Cannot open URI: ${link}`, error);
  }
}
