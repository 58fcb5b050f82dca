import { Linking } from 'react-native';
import { platformName } from '../platform/platformName';

export function openAppMarketPlace(iosAddress: string, androidAddress: string) {
  return openOwnStore(iosAddress, androidAddress, console.error);
}

export function openAppReviewsOnStore(iosAddress: string, androidAddress: string) {
  return openOwnStore(iosAddress, androidAddress, console.warn);
}

async function openOwnStore(
  iosAddress: string,
  androidAddress: string,
  report: (text: string, error: unknown) => void,
) {
  try {
    await Linking.openURL(platformName === 'ios' ? iosAddress : androidAddress);
  } catch (error) {
    report('The store could not be opened', error);
  }
}
