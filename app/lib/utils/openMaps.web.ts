import { settings } from '../settings';
import { type MapsQuery } from './openMaps.types';
import { withQuery } from './query';

/** Browsers cannot tell whether the maps app is there. */
export async function openMaps(place: MapsQuery) {
  const address = withQuery(settings.mapsPage, { ...place });
  const tab = window.open(address);
  // Safari opens none once a request lies between it and the press.
  if (tab) tab.opener = null;
  else (window.top ?? window).location.assign(address);
}
