import { Linking } from 'react-native';
import { settings } from '../settings';
import { type MapsQuery } from './openMaps.types';
import { encodeValues, generateURL } from './query';

/** Shows a place in the maps app, else on its page, which Android opens in the app by itself. */
export async function openMaps(place: MapsQuery) {
  const query = encodeValues({ ...place });
  const app = generateURL('comgooglemaps://', query);
  try {
    const hasApp = await Linking.canOpenURL(app);
    await Linking.openURL(hasApp ? app : generateURL(settings.mapsPage, query));
  } catch (error) {
    console.log('An error occurred while opening maps', error);
  }
}
