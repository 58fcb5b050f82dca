import { type DOprops } from '@tarvilo/base';
import { manifest } from '../manifest';
import { selectIsLoggedIn } from '../profile/selectors';
import { logoutUser } from '../profile/slice';
import { settings } from '../settings';
import { store } from '../store/storeRef';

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
