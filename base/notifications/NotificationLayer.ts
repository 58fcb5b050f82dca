import { StorageKey } from '../storage/StorageKey';
import { StorageService } from '../storage/StorageService';
import { cloudMessaging } from './cloudMessaging';
import { localNotifications } from './localNotifications';
import { type PressedNotification, type PushMessage } from './types';

/** Which kind of notification was pressed. */
export enum NotificationType {
  /** The app itself showed the notification while it was in the foreground. */
  FOREGROUND,
  /** The notification opened the app from the background. */
  BACKGROUND,
  /**
   * The notification started the app, or another service showed it, such as the campaign service.
   */
  INITIAL_NOTIFICATION,
}

type PressHandler<Pressed> = (pressed: Pressed, type: NotificationType) => void;
type MessageHandler<Message> = (message: Message) => Promise<unknown>;
type TokenHandler = (token: string) => unknown;

let pushToken = '';
let iconColor = '';
let updateToken: TokenHandler | undefined;
let handlePress: PressHandler<PressedNotification> | undefined;

cloudMessaging.onTokenRefresh(async (token) => {
  console.log('Push token refreshed');
  pushToken = token;
  await StorageService.set(StorageKey.MESSAGING_TOKEN, token);
  await updateToken?.(token);
});
let stopForeground: (() => void) | undefined = watchForeground();
cloudMessaging.onNotificationOpenedApp((message) =>
  reportPress(message, NotificationType.BACKGROUND),
);

/** Push messages: the device's token, showing pushes in the foreground, and presses on them. */
export const NotificationLayer = {
  async init(sendTokenToServer = false) {
    try {
      if (!updateToken) {
        throw new Error(
          'No callback set for updating the token to server. Please pass a callback to NotificationLayer.callbackForUpdateTokenToServer',
        );
      }
      await localNotifications.createChannel();
      pushToken = await cloudMessaging.getToken();
      console.log('New push token fetched');
      if (sendTokenToServer) await updateToken(pushToken);
      await StorageService.set(StorageKey.MESSAGING_TOKEN, pushToken);
      reportInitialNotification();
    } catch (error) {
      console.error(error);
    }
  },

  /** Subscribes again after `unsubscribe`. At the start the layer is already subscribed. */
  subscribe() {
    stopForeground ??= watchForeground();
  },
  unsubscribe() {
    stopForeground?.();
    stopForeground = undefined;
  },

  getFCMToken: () => pushToken,
  callbackForUpdateTokenToServer(handler: TokenHandler) {
    updateToken = handler;
  },
  async updateTokenToServer() {
    await updateToken?.(pushToken);
  },

  takeLaunchPush: localNotifications.takeLaunchPush,
  // Each app sends different data with its pushes, so the handler declares the type.
  onNotificationPress<Pressed extends PressedNotification<object>>(handler: PressHandler<Pressed>) {
    handlePress = handler as PressHandler<PressedNotification>;
  },
  setBackgroundMessageHandler<Message extends PushMessage<object>>(
    handler: MessageHandler<Message>,
  ) {
    cloudMessaging.setBackgroundMessageHandler(handler as MessageHandler<PushMessage>);
  },
  /** The accent colour of the notifications shown from now on. */
  setNotificationIconColor(color: string) {
    iconColor = color;
  },
};

function watchForeground() {
  const stopMessages = cloudMessaging.onMessage(showMessage);
  const stopEvents = localNotifications.onEvent((pressed) => {
    if (!pressed) {
      console.error('Event not recognized');
      return;
    }
    const isOurs = pressed.data?.isInAppNotification;
    reportPress(
      pressed,
      isOurs ? NotificationType.FOREGROUND : NotificationType.INITIAL_NOTIFICATION,
    );
  });
  return () => {
    stopMessages();
    stopEvents();
  };
}

/** The system shows no push while the app is in the foreground, so the app shows it itself. */
async function showMessage(message: PushMessage) {
  console.log('Notification received in active state');
  const { title, body } = message.notification ?? {};
  // A message that contains only data would show as an empty notification.
  if (!title && !body) return;
  await localNotifications.display({
    id: message.messageId,
    title,
    body,
    data: { ...message.data, isInAppNotification: 'true' },
    ...(iconColor && { color: iconColor }),
  });
}

async function reportInitialNotification() {
  const message = await cloudMessaging.getInitialNotification();
  if (message) reportPress(message, NotificationType.INITIAL_NOTIFICATION);
}

function reportPress({ notification, data }: PressedNotification, type: NotificationType) {
  handlePress?.({ notification, data }, type);
}
