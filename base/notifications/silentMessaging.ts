import { type CloudMessaging } from './types';

const subscribe = () => () => {};

/**
 * For platforms where no push can arrive: browsers, and builds without a Firebase configuration.
 */
export const silentMessaging: CloudMessaging = {
  getToken: async () => '',
  onTokenRefresh: subscribe,
  onMessage: subscribe,
  onNotificationOpenedApp: subscribe,
  getInitialNotification: async () => null,
  setBackgroundMessageHandler() {},
};
