/*
 * Opens the store address that fits the device and logs a failure instead of passing it on. The
 * two exported functions differ only in the log level.
 */
import { Linking } from 'react-native';
import { hasAppStore } from '../platform/hasAppStore';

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
    // Without `await`, a rejected promise would leave the function without reaching the `catch`.
    await Linking.openURL(hasAppStore() ? iosAddress : androidAddress);
  } catch (error) {
    report('The store could not be opened', error);
  }
}
