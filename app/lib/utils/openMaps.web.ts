import { Linking } from 'react-native';
import { settings } from '../settings';
import { type MapsQuery } from './openMaps.types';
import { encodeValues, generateURL } from './query';

/** Browsers cannot tell whether the maps app is there. */
export async function openMaps(place: MapsQuery) {
  await Linking.openURL(generateURL(settings.mapsPage, encodeValues({ ...place })));
}
