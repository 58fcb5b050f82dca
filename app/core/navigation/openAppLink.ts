import { logError } from '@tarvilo/base';
import { Linking } from 'react-native';

/**
 * Gives the link to the operating system, which sends it back to the app. So the app handles the
 * link like any link from outside.
 */
export async function openAppLink(link: string) {
  try {
    if (await Linking.canOpenURL(link)) await Linking.openURL(link);
    else console.log(`Cannot open URI: ${link}`);
  } catch (error) {
    logError(`Cannot open URI: ${link}`, error);
  }
}
