import { Util } from '@tarvilo/base';
import { reload } from '../services/reload';
import { appConstants } from '../texts/appConstants';

/** To the newest version: the app's page in the store of the platform, or in browsers the page itself. */
export function openAppMarketPlace() {
  if (reload) reload();
  else Util.openAppMarketPlace(appConstants.AppStoreMarketPlace, appConstants.PlayStoreMarketPlace);
}
