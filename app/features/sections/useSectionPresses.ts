/*
 * Decides what happens when a guest presses something in a section. The handlers report most
 * presses to analytics and then open a sheet, navigate, or dispatch an action that the store
 * carries out. The sheets belong to the calling component, which passes in a function to open each
 * one. `leadsOn` answers beforehand whether a banner press opens anything, so it has to stay in
 * step with the cases of `onBannerPress`.
 */
import {
  type BookingCtaCallbackProps,
  BookingOnHomeCBTypes,
  type ConsumerComps,
  CTA_TYPES,
} from '@tarvilo/ui-kit';
import {
  BottomNavigationBar,
  HomeDealClicked,
  HomeScreenSeviceGuranateeClicked,
  HomeScreenSignupBannerClicked,
  HomeScreenWhatsAppOptinClicked,
  LoyaltyProgramBannerClicked,
  QuickHotelSearchClicked,
  RecentSearchesOnHome,
  ReferAndEarnBannerClicked,
  SubscribeDealsClicked,
} from '#/core/analytics';
import { Utils } from '#/core/constants';
import { NavigationService, SCREENS, TABS } from '#/core/navigation';
import { openTrips } from '#/core/navigation/openTrips';
import { describeSearch, getSearchLabel, repeatSearch } from '#/core/recentSearches';
import {
  contactGDO,
  fetchBannerModal,
  nearYou,
  openMapLink,
  payBooking,
  sendInvoice,
} from '#/state/home/slice';
import { type Banner } from '#/state/home/types';
import { updateSearchData } from '#/state/search/slice';
import { ProductSearchType } from '#/state/search/types';
import { useAppDispatch, useAppStore } from '#/state/store/hooks';

interface Sheets {
  openSignIn: () => void;
  openSubscription: () => void;
  openTerms: () => void;
}

/**
 * Derived from the hook, so a handler added to the returned object is available to the sections
 * without a second declaration.
 */
export type SectionPresses = ReturnType<typeof useSectionPresses>;

const { NEAR_YOU, QUICK } = ProductSearchType;

/** True if the banner opens something when the guest presses it. */
export const leadsOn = ({ action }: Banner) =>
  action?.actionType === 'signup' ||
  (!!action?.url && ['serviceGuarantee', 'deeplink'].includes(action.actionType ?? ''));

/** What each section opens when the guest presses it. */
export function useSectionPresses({ openSignIn, openSubscription, openTerms }: Sheets) {
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();

  function onBannerPress({ action }: Banner) {
    // Types that are not listed do nothing. `whatsappOptIn` is reported but opens nothing, which
    // is why `leadsOn` returns false for it.
    switch (action?.actionType) {
      case 'signup':
        HomeScreenSignupBannerClicked({ args: { action: 'Sign In Banner Clicked' } });
        openSignIn();
        break;
      case 'whatsappOptIn':
        HomeScreenWhatsAppOptinClicked({ args: { action: 'WhatsApp OptIn' } });
        break;
      case 'serviceGuarantee':
        HomeScreenSeviceGuranateeClicked({ args: { action: 'Tarv free banner Clicked' } });
        // Without a link there is no text to load, so the sheet stays closed, although the press
        // has been reported.
        if (!action.url) return;
        dispatch(fetchBannerModal(action.url));
        openTerms();
        break;
      case 'deeplink':
        if (action.url) followBanner(action.url);
    }
  }

  function handlePopularCityListPress(name: string) {
    // The list hands over just a name, so the name has to tell the two kinds apart. The `nearYou`
    // entry starts a `NEAR_YOU` search without a city; "Goa" starts a `QUICK` search with `_city:
    // { city: 'Goa' }`. Both are added to the recent searches and lead to the results, as `search`
    // asks.
    const isNearYou = name === nearYou.name;
    QuickHotelSearchClicked({
      category: 'App HomePage',
      action: 'Quick Search Clicked',
      label: `${isNearYou ? 'Near Me' : name} Clicked`,
    });
    const search = { updateRecent: true, navigateToSrp: true };
    dispatch(
      updateSearchData(
        isNearYou
          ? { type: NEAR_YOU, ...search }
          : { type: QUICK, _city: { city: name }, ...search },
      ),
    );
  }

  function handleDealPress({ url }: ConsumerComps.DealCard) {
    HomeDealClicked({ label: url });
    NavigationService.navigateUsingDeeplink(url);
  }

  function handleNavigateToOffer() {
    BottomNavigationBar({ action: 'Offers Clicked', label: 'Offers ' });
    NavigationService.navigateToTab(TABS.OFFERS);
  }

  function handleSubscribeDeals() {
    SubscribeDealsClicked({ action: 'Deal Subscription Clicked' });
    openSubscription();
  }

  function handleRecentSearchItemClick(title: string, city?: string) {
    // Reads the list at the time of the press, so this hook does not subscribe to it and cause
    // renders.
    const { recentSearches } = getState().searchReducer;
    // The section shows described searches, while `repeatSearch` needs the stored one. Describing
    // each again and comparing title and city finds it: of two called "Sea View", in goa and puri,
    // the city decides. If both values are equal, the first one is taken.
    const search = recentSearches.find((recent) => {
      const described = describeSearch(recent);
      return described.cardSearchTitle === title && described.city === city;
    });
    // The list may have changed since it was drawn; then there is nothing to repeat.
    if (!search) return;
    RecentSearchesOnHome({ label: getSearchLabel(search) });
    dispatch(repeatSearch(search));
  }

  // The meaning of `endpoint` depends on `type`: the review screen gets it as a URL, while the
  // helpline passes it to the dial screen. A missing one becomes an empty string, and an unknown
  // type does nothing.
  function runBookingAction({ type, endpoint = '' }: BookingCtaCallbackProps['data']['action']) {
    switch (type) {
      case CTA_TYPES.PART_PAYMENT:
      case CTA_TYPES.FULL_PAYMENT:
        dispatch(payBooking(endpoint));
        break;
      case CTA_TYPES.SEND_INVOICE:
        dispatch(sendInvoice(endpoint));
        break;
      case CTA_TYPES.MAP_LINK:
        dispatch(openMapLink(endpoint));
        break;
      case CTA_TYPES.CONTACT_GDO:
        dispatch(contactGDO(endpoint));
        break;
      case CTA_TYPES.SUBMIT_REVIEW:
        NavigationService.navigate(SCREENS.RATING_REVIEW, { url: endpoint });
        break;
      case CTA_TYPES.HELPLINE:
        Utils.openDialScreen(endpoint);
    }
  }

  // There are two levels of type. The outer one tells which part of the booking card was pressed;
  // `action.type` matters just for `BOOKING_CTA_TAPPED`, where it selects the button's task.
  function bookingCtaCallback({ type, data: { bookingId, action } }: BookingCtaCallbackProps) {
    switch (type) {
      case BookingOnHomeCBTypes.BOOKING_CTA_TAPPED:
        runBookingAction(action);
        break;
      case BookingOnHomeCBTypes.NAVIGATE:
        if (bookingId) NavigationService.navigate(SCREENS.BOOKING_DETAILS, { orderNo: bookingId });
        break;
      case BookingOnHomeCBTypes.SEE_ALL_BOOKING:
        openTrips();
        break;
      case BookingOnHomeCBTypes.NAVIGATE_USING_URL:
        // This link is in `action.navigate`, not in `endpoint`, and without it the press does
        // nothing.
        if (action.navigate) NavigationService.navigateUsingDeeplink(action.navigate);
    }
  }

  return {
    onBannerPress,
    handlePopularCityListPress,
    handleNavigateToOffer,
    bookingCtaCallback,
    handleDealPress,
    handleRecentSearchItemClick,
    handleSubscribeDeals,
  };
}

/** Opens the page of the membership or the referrals directly, everything else by its link. */
function followBanner(url: string) {
  switch (url.split('/').at(-1)) {
    case 'loyalty-program-orvane':
      LoyaltyProgramBannerClicked({ action: 'Loyalty Banner Clicked' });
      NavigationService.navigate(SCREENS.MEMBERSHIP);
      break;
    case 'refer-and-earn':
      ReferAndEarnBannerClicked({ action: 'Referral Banner Clicked' });
      NavigationService.navigate(SCREENS.REFER_AND_EARN);
      break;
    default:
      NavigationService.navigateUsingDeeplink(url);
  }
}
