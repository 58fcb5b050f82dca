import { type CloudMessaging } from './types';

const subscribe = () => () => {};

/** Where no push can arrive: in browsers, and in builds without a Firebase configuration. */
export const silentMessaging: CloudMessaging = {
  getToken: async () => '',
  onTokenRefresh: subscribe,
  onMessage: subscribe,
  onNotificationOpenedApp: subscribe,
  getInitialNotification: async () => null,
  setBackgroundMessageHandler() {},
};
