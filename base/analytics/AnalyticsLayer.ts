/*
 * Gives the app one place to name and send its analytics events and to set user data. The methods
 * follow one path: they ask for the service at the moment of the call, forward one request to it
 * and wait for the result. Nothing is kept here between calls, so no order of calls is needed.
 * Without a service the optional chaining skips the request, and the call resolves without sending
 * anything.
 */
import { getAnalyticsService } from './analyticsService';

type EventParameters = object;

/**
 * Fixes the event name and returns the method that sends it: addToCart({ value: 1 }) calls
 * logEvent('add_to_cart', { value: 1 }). The parameters are passed on as the same object, with no
 * check of their keys.
 */
const standardEvent = (name: string) => async (parameters?: EventParameters) => {
  await getAnalyticsService()?.logEvent(name, parameters);
};

/** Sends events to the analytics service. If the service fails, the call rejects with its error. */
export const AnalyticsLayer = {
  addPaymentInfo: standardEvent('add_payment_info'),
  addShippingInfo: standardEvent('add_shipping_info'),
  addToCart: standardEvent('add_to_cart'),
  addToWishlist: standardEvent('add_to_wishlist'),
  appOpen: standardEvent('app_open'),
  beginCheckout: standardEvent('begin_checkout'),
  campaignDetails: standardEvent('campaign_details'),
  generateLead: standardEvent('generate_lead'),
  login: standardEvent('login'),
  purchase: standardEvent('purchase'),
  refund: standardEvent('refund'),
  removeFromCart: standardEvent('remove_from_cart'),
  screenView: standardEvent('screen_view'),
  search: standardEvent('search'),
  selectContent: standardEvent('select_content'),
  selectItem: standardEvent('select_item'),
  selectPromotion: standardEvent('select_promotion'),
  setCheckoutOption: standardEvent('set_checkout_option'),
  share: standardEvent('share'),
  signUp: standardEvent('sign_up'),
  tutorialBegin: standardEvent('tutorial_begin'),
  tutorialComplete: standardEvent('tutorial_complete'),
  viewCart: standardEvent('view_cart'),
  viewItem: standardEvent('view_item'),
  viewItemList: standardEvent('view_item_list'),
  viewPromotion: standardEvent('view_promotion'),
  viewSearchResults: standardEvent('view_search_results'),

  // Builds a new object from the two named fields, so other properties of the caller's object are
  // not sent. Without a screen name the key is still there, with the value undefined.
  async buttonPress({ label, screen_name }: { label: string; screen_name?: string }) {
    await getAnalyticsService()?.logEvent('button_pressed', { label, screen_name });
  },

  async logEvent(name: string) {
    await getAnalyticsService()?.logEvent(name);
  },

  async setDefaultEventParameters(parameters: EventParameters) {
    await getAnalyticsService()?.setDefaultEventParameters(parameters);
  },

  async setUserId(id: string | null) {
    await getAnalyticsService()?.setUserId(id);
  },

  async setUserProperties(properties: Record<string, string | null>) {
    await getAnalyticsService()?.setUserProperties(properties);
  },

  async setUserProperty(name: string, value: string | null) {
    await getAnalyticsService()?.setUserProperty(name, value);
  },
};
