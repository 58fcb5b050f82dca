import { Util } from '@tarvilo/base';
import { reload } from '../services/reload';
import { appConstants } from '../texts/appConstants';

/**
 * Takes the guest to the newest version. Phones open the app's page in the store, and browsers
 * reload this page.
 */
export function openAppMarketPlace() {
  if (reload) reload();
  else Util.openAppMarketPlace(appConstants.AppStoreMarketPlace, appConstants.PlayStoreMarketPlace);
}
