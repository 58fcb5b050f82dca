/*
 * Fulfils the interface in browsers without showing or reporting any notification.
 */
import { type LocalNotifications } from './types';

export const localNotifications: LocalNotifications = {
  async createChannel() {},
  async display() {},
  onEvent: () => () => {},
  takeLaunchPush: () => undefined,
};
