import { type DOprops } from '@tarvilo/base';
import { Dimensions } from 'react-native';
import { manifest } from '#/lib/manifest';
import { settings } from '#/lib/settings';
import { selectIsLoggedIn } from '#/state/profile/selectors';
import { logoutUser } from '#/state/profile/slice';
import { store } from '#/state/store/storeRef';

const { width, height } = Dimensions.get('window');

/** The data for the developer options of debug builds. */
export const developerData: DOprops = {
  tenantToken: manifest.tenantToken,
  paymentToken: manifest.razorpayToken,
  envUrls: settings.hosts,
  // At first, the button for these options is at the right side, because most pages have pictures
  // there.
  position: { x: width - 60, y: height * 0.7 },
  logout() {
    if (selectIsLoggedIn(store.getState())) store.dispatch(logoutUser());
    console.log('User logged out');
  },
};
