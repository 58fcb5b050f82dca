import {
  addNotificationReceivedListener,
  addNotificationResponseReceivedListener,
  AndroidImportance,
  clearLastNotificationResponse,
  DEFAULT_ACTION_IDENTIFIER,
  getLastNotificationResponse,
  type NotificationResponse,
  type NotificationTrigger,
  scheduleNotificationAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
} from 'expo-notifications';
import { type LocalNotifications } from './types';

const CHANNEL = 'app_alerts';

setNotificationHandler({
  async handleNotification({ request }) {
    const isOurs = Boolean(request.content.data?.isInAppNotification);
    const isShown = isOurs || isCampaign(getPayload(request.trigger));
    return {
      shouldShowBanner: isShown,
      shouldShowList: isShown,
      shouldPlaySound: isShown,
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

  takeLaunchPush() {
    const payload = getPayload(getLastNotificationResponse()?.notification.request.trigger);
    clearLastNotificationResponse();
    return payload;
  },
};

/** The data that the server sent with a push. Only iOS provides this data. */
const getPayload = (trigger?: NotificationTrigger) =>
  trigger && 'payload' in trigger ? trigger.payload : undefined;

/**
 * True for pushes of campaigns, which the system shows. The app shows a copy of all other pushes,
 * so the system must hide the originals.
 */
const isCampaign = (payload?: Record<string, unknown>) =>
  !!payload && !('gcm.message_id' in payload);

/** True for pushes that the system showed. Cloud messaging reports the presses on them. */
function isPush({ notification }: NotificationResponse) {
  const { trigger } = notification.request;
  return trigger !== null && 'type' in trigger && trigger.type === 'push';
}

function pressedIn({ actionIdentifier, notification }: NotificationResponse) {
  if (actionIdentifier !== DEFAULT_ACTION_IDENTIFIER) return undefined;
  const { title, body, data } = notification.request.content;
  return { notification: { title: title ?? undefined, body: body ?? undefined }, data };
}
