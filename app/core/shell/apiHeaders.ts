import { AppInfoLayer } from '@tarvilo/base';
import { clientName } from '#/lib/api/clientName';
import { selectCleverTapId } from '#/state/app/selectors';
import { store } from '#/state/store/storeRef';

/** The headers of every request to the chain's server. */
export const apiHeaders = () => ({
  'tenant-token': AppInfoLayer.getTenantToken(),
  'User-Agent': clientName,
  'Tarv-App-Version': AppInfoLayer.getAppVersion(),
  cleverTapId: selectCleverTapId(store.getState()),
});
