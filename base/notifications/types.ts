type Unsubscribe = () => void;

interface NotificationText {
  title?: string;
  body?: string;
}

type NotificationData = Record<string, unknown>;

/** What the handler of a press receives. */
export interface PressedNotification<Data extends object = NotificationData> {
  notification?: NotificationText;
  data?: Data;
}

export interface PushMessage<
  Data extends object = NotificationData,
> extends PressedNotification<Data> {
  messageId?: string;
}

/** Push messages and the token under which the device receives them. */
export interface CloudMessaging {
  getToken(): Promise<string>;
  onTokenRefresh(listener: (token: string) => void): Unsubscribe;
  /** A message that arrives in the foreground, where the system does not show it. */
  onMessage(listener: (message: PushMessage) => void): Unsubscribe;
  onNotificationOpenedApp(listener: (message: PushMessage) => void): Unsubscribe;
  /** The notification whose press started the app. */
  getInitialNotification(): Promise<PushMessage | null>;
  setBackgroundMessageHandler(handler: (message: PushMessage) => Promise<unknown>): void;
}

interface DisplayedNotification extends NotificationText {
  id?: string;
  data: NotificationData;
  color?: string;
}

/** Notifications that the app itself puts on the screen. */
export interface LocalNotifications {
  createChannel(): Promise<void>;
  display(notification: DisplayedNotification): Promise<void>;
  /** Calls the listener with the pressed notification, or with undefined for any other event. */
  onEvent(listener: (pressed?: PressedNotification) => void): Unsubscribe;
  /** On iOS, returns the payload of the push whose press started the app, and forgets it. */
  takeLaunchPush(): NotificationData | undefined;
}
