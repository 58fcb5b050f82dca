import { AnalyticsEventsStack, logDetail, Util } from '@tarvilo/base';
import { engagement } from '#/lib/services/engagement';
import { logFirebaseEvent } from '#/lib/services/firebaseEvents';
import { store } from '#/state/store/storeRef';
import { EventName } from './eventNames';

export type AnalyticsAttributes = Record<string, string | number | boolean | null | undefined>;

interface AnalyticsServices {
  FIREBASE: boolean;
  CLEVERTAP: boolean;
}

export const logToEveryService = (): AnalyticsServices => ({ FIREBASE: true, CLEVERTAP: true });

/**
 * These attributes go only to the engagement service, because the terms of the general analytics
 * service forbid personal data.
 */
const personal = new Set(['phoneNumber', 'email']);

const withoutPerson = (record: AnalyticsAttributes) =>
  Object.fromEntries(Object.entries(record).filter(([name]) => !personal.has(name)));

/**
 * Sends an event to the analytics services, and does not wait for their answers. The app sends
 * every event with this function.
 */
export function events(
  name: string,
  attributes: AnalyticsAttributes | undefined,
  services: AnalyticsServices,
) {
  const { isLoggedIn } = store.getState().profileReducer;
  const timestamp = Date.now();
  const record = Util.filterNonNull<AnalyticsAttributes>(
    attributes ? { ...attributes, is_loggedin: isLoggedIn, timestamp } : { timestamp },
  );

  if (services.FIREBASE) {
    logDetail(`Tracking event - ${name}`);
    logFirebaseEvent(name, withoutPerson(record));
  }
  if (services.CLEVERTAP) engagement.recordEvent(name, record);

  AnalyticsEventsStack.log({
    eventName: name,
    eventAttributes: record,
    timeStamp: Date.now(),
    loggedOn: Object.entries(services).flatMap(([service, isOn]) => (isOn ? service : [])),
  });
}

/**
 * Returns a function that sends an event. The attributes in `fixed` override those of the caller.
 */
export function tracker(name: string, fixed?: AnalyticsAttributes) {
  return (attributes: AnalyticsAttributes) =>
    events(name, { ...attributes, ...fixed }, logToEveryService());
}

export const tapTracker = (fixed?: AnalyticsAttributes) =>
  tracker(EventName.USER_INTERACTION, fixed);

/** Like `tracker`, but the caller passes an object that contains the attributes as `args`. */
export function argsTracker(name: string, fixed?: AnalyticsAttributes) {
  const track = tracker(name, fixed);
  return ({ args }: { args: AnalyticsAttributes }) => track(args);
}
