import { settings } from '../settings';
import { type MapsQuery } from './openMaps.types';
import { withQuery } from './query';

/** Browsers cannot tell whether the maps app is installed, so always open the web page. */
export async function openMaps(place: MapsQuery) {
  const address = withQuery(settings.mapsPage, { ...place });
  const tab = window.open(address);
  // Safari opens no new tab if the app has sent a request since the press. Then use the current
  // tab.
  if (tab) tab.opener = null;
  else (window.top ?? window).location.assign(address);
}
