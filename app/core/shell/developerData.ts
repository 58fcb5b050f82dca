import { type DOprops } from '@tarvilo/base';
import { manifest } from '#/lib/manifest';
import { settings } from '#/lib/settings';
import { selectIsLoggedIn } from '#/state/profile/selectors';
import { logoutUser } from '#/state/profile/slice';
import { store } from '#/state/store/storeRef';

/** What the developer options of debug builds work with. */
export const developerData: DOprops = {
  tenantToken: manifest.tenantToken,
  paymentToken: manifest.razorpayToken,
  envUrls: settings.hosts,
  logout() {
    if (selectIsLoggedIn(store.getState())) store.dispatch(logoutUser());
    console.log('User logged out');
  },
};
