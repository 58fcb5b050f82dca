import { Util } from '@tarvilo/base';
import { reload } from '../services/reload';
import { appConstants } from '../texts/appConstants';

/** Opens the newest version: on phones the app's page in the store, in browsers this page again. */
export function openAppMarketPlace() {
  if (reload) reload();
  else Util.openAppMarketPlace(appConstants.AppStoreMarketPlace, appConstants.PlayStoreMarketPlace);
}
