import { Linking } from 'react-native';
import { settings } from '../settings';
import { type MapsQuery } from './openMaps.types';
import { withQuery } from './query';

/**
 * Opens a place in the maps app. If the phone does not find this app, opens the maps web page.
 * Android opens links to this page in the maps app.
 */
export async function openMaps(place: MapsQuery) {
  const app = withQuery('comgooglemaps://', { ...place });
  try {
    const hasApp = await Linking.canOpenURL(app);
    await Linking.openURL(hasApp ? app : withQuery(settings.mapsPage, { ...place }));
  } catch (error) {
    console.log('An error occurred while opening maps', error);
  }
}
