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
  // The button for these options starts at the right side, where most pages have pictures.
  position: { x: width - 60, y: height * 0.7 },
  logout() {
    if (selectIsLoggedIn(store.getState())) store.dispatch(logoutUser());
    console.log('User logged out');
  },
};
