import { NotificationLayer } from '@tarvilo/base';
import CleverTap from 'clevertap-react-native';
import { settings } from '../settings';
import { CLEVERTAP_SETTINGS } from '../utils/pushChannels';

const HIGH_IMPORTANCE = 4;

/** The service for pushes and campaigns. Does nothing in a build without an account. */
export const engagement = {
  async getDeviceId() {
    if (!settings.cleverTapAccount) return '';
    return new Promise<string>((resolve, reject) => {
      CleverTap.getCleverTapID((error: unknown, id: string) =>
        error ? reject(error) : resolve(id),
      );
    });
  },

  /**
   * Returns the link of the campaign push that started the app. Only the first call returns the
   * link. iOS needs this function, because there the service opens the link before the app can
   * listen for it.
   */
  takeLaunchLink() {
    const link = NotificationLayer.takeLaunchPush()?.wzrk_dl;
    return typeof link === 'string' ? link : undefined;
  },

  recordEvent(name: string, attributes: Record<string, unknown>) {
    if (settings.cleverTapAccount) CleverTap.recordEvent(name, attributes);
  },

  createPushChannels() {
    if (!settings.cleverTapAccount) return;
    const { groupId, groupName, channelId, channelName, channelDescription, sound } =
      CLEVERTAP_SETTINGS;
    CleverTap.createNotificationChannelGroup(groupId, groupName);
    CleverTap.createNotificationChannelWithGroupId(
      channelId[0],
      channelName[0],
      channelDescription,
      HIGH_IMPORTANCE,
      groupId,
      true,
    );
    CleverTap.createNotificationChannelWithGroupIdAndSound(
      channelId[1],
      channelName[1],
      channelDescription,
      HIGH_IMPORTANCE,
      groupId,
      true,
      sound,
    );
  },
};
