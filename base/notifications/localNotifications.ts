import {
  addNotificationReceivedListener,
  addNotificationResponseReceivedListener,
  AndroidImportance,
  DEFAULT_ACTION_IDENTIFIER,
  type NotificationResponse,
  scheduleNotificationAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
} from 'expo-notifications';
import { type LocalNotifications } from './types';

const CHANNEL = 'app_alerts';

// A push also passes here when it arrives. It is shown once, as the copy that the app makes of it.
setNotificationHandler({
  async handleNotification({ request }) {
    const isOurs = Boolean(request.content.data?.isInAppNotification);
    return {
      shouldShowBanner: isOurs,
      shouldShowList: isOurs,
      shouldPlaySound: isOurs,
      shouldSetBadge: false,
    };
  },
});

export const localNotifications: LocalNotifications = {
  async createChannel() {
    await setNotificationChannelAsync(CHANNEL, {
      name: 'App alerts',
      importance: AndroidImportance.HIGH,
    });
  },

  async display({ id, ...content }) {
    await scheduleNotificationAsync({
      identifier: id,
      content,
      trigger: { channelId: CHANNEL },
    });
  },

  onEvent(listener) {
    const subscriptions = [
      addNotificationReceivedListener(() => listener()),
      addNotificationResponseReceivedListener((response) => {
        if (!isPush(response)) listener(pressedIn(response));
      }),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  },
};

/** Cloud messaging reports the presses on pushes that the system showed. */
function isPush({ notification }: NotificationResponse) {
  const { trigger } = notification.request;
  return trigger !== null && 'type' in trigger && trigger.type === 'push';
}

function pressedIn({ actionIdentifier, notification }: NotificationResponse) {
  if (actionIdentifier !== DEFAULT_ACTION_IDENTIFIER) return undefined;
  const { title, body, data } = notification.request.content;
  return { notification: { title: title ?? undefined, body: body ?? undefined }, data };
}
