import { platformName, Util } from '@tarvilo/base';
import { Linking } from 'react-native';
import { appConstants } from '../texts/appConstants';

export async function openDialScreen(phoneNumber: string) {
  const address = `${platformName === 'ios' ? 'telprompt' : 'tel'}:${phoneNumber}`;
  try {
    // Asking first would be in vain: phones answer "no" for kinds of links the app has not declared.
    await Linking.openURL(address);
  } catch (error) {
    console.log(`Can't handle URL: ${address}`, error);
  }
}

/** The app's page in the store of the platform. */
export function openAppMarketPlace() {
  return Util.openAppMarketPlace(
    appConstants.AppStoreMarketPlace,
    appConstants.PlayStoreMarketPlace,
  );
}
