export type AnalyticsEvent = {
  eventName: string;
  eventAttributes: Record<string, string | number | boolean>;
  /** Milliseconds since the epoch. */
  timeStamp: number;
  /** The services that the event was sent to. */
  loggedOn: string[];
};

const events: AnalyticsEvent[] = [];

/** Every analytics event since the app started, oldest first. */
export const AnalyticsEventsStack = {
  log(event: AnalyticsEvent) {
    events.push(event);
  },

  getEvents: () => events,
};
