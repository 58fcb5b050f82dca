import { platformName } from '@tarvilo/base';
import { Linking } from 'react-native';

export async function openDialScreen(phoneNumber: string) {
  const address = `${platformName === 'ios' ? 'telprompt' : 'tel'}:${phoneNumber}`;
  try {
    // Do not ask `canOpenURL` first, because it returns false for URL schemes that the app has not
    // declared.
    await Linking.openURL(address);
  } catch (error) {
    console.log(`Can't handle URL: ${address}`, error);
  }
}
