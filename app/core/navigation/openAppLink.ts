import { logError } from '@tarvilo/base';
import { Linking } from 'react-native';

/**
 * Opens the link through the operating system, which returns it to the app. So it is handled like
 * any link from outside.
 */
export async function openAppLink(link: string) {
  try {
    if (await Linking.canOpenURL(link)) await Linking.openURL(link);
    else console.log(`Cannot open URI: ${link}`);
  } catch (error) {
    logError(`Cannot open URI: ${link}`, error);
  }
}
