/** Screens of the stack. `HOME` contains the tabs. */
export const SCREENS = {
  HOME: 'Home',
  SRP: 'Srp',
  WALLET: 'Wallet',
  FORCE_UPGRADE: 'ForceUpgrade',
  MEMBERSHIP: 'Membership',
  ORVANE_MEMBER: 'OrvaneMember',
  BOOKING_DETAILS: 'BookingDetails',
  PDP: 'PDP',
  PDP_GALLERY: 'PdpGallery',
  DEALS_CITY_LIST: 'DealsCityList',
  OFFERS_SRP: 'OffersSrp',
  EDIT_PROFILE: 'EditProfile',
  HELP_AND_SUPPORT: 'HelpAndSupport',
  WEB_VIEW: 'WebView',
  REFER_AND_EARN: 'ReferAndEarn',
  GSTIN: 'Gstin',
  TRAVELER: 'Traveler',
  SCRATCH_CARD: 'ScratchCard',
  REFERRAL: 'Referral',
  VIEW_OFFERS: 'ViewOffers',
  REFERRAL_SIGN_UP: 'ReferralSignUp',
  SYNC_CONTACTS: 'SyncContacts',
  HOWTOGETSCRATCHCARD: 'HowToGetScratchCard',
  GUEST_REVIEW_SCREEN: 'GuestReviewsScreen',
  HOTEL_MAP: 'HotelMap',
  DEALS: 'Deals',
  RATING_REVIEW: 'RatingReview',
  BOOKING_CONFIRMATION: 'BookingConfirmation',
} as const;

/**
 * Screens that show one guest's data and that no link opens. When the session ends, the app closes
 * them, because somebody else may sign in next.
 */
export const guestScreens = [
  SCREENS.BOOKING_CONFIRMATION,
  SCREENS.BOOKING_DETAILS,
  SCREENS.EDIT_PROFILE,
  SCREENS.GSTIN,
  SCREENS.ORVANE_MEMBER,
  SCREENS.TRAVELER,
];

/** The tabs of `HOME`. */
export const TABS = {
  SEARCH: 'Search',
  TRIPS: 'Trips',
  DISCOVER: 'Discover',
  OFFERS: 'Offers',
  PROFILE: 'Profile',
} as const;

export type ScreenName = (typeof SCREENS)[keyof typeof SCREENS];
export type TabName = (typeof TABS)[keyof typeof TABS];

/** The query of a link. Its values are still encoded. */
export type LinkQuery = Record<string, string | undefined>;

/** The query of a link, and values that the app has added. */
type LinkParams = Record<string, string | number | boolean | undefined>;

type HomeParams = {
  [Tab in TabName]: { screen: Tab; params?: RouteParams[Tab] };
}[TabName];

/**
 * The parameters of each route. If they contain a feature's own types, that feature declares them
 * in its own module, as slices do with their state:
 *
 *     declare module './routes' {
 *       interface RouteParams { HowToGetScratchCard: ScratchCardGuide }
 *     }
 */
export interface RouteParams {
  [SCREENS.HOME]: HomeParams | undefined;
  [SCREENS.SRP]: { refreshSrp: boolean } | undefined;
  [SCREENS.WALLET]: undefined;
  [SCREENS.FORCE_UPGRADE]: undefined;
  [SCREENS.MEMBERSHIP]: undefined;
  [SCREENS.ORVANE_MEMBER]: undefined;
  [SCREENS.BOOKING_DETAILS]: { orderNo: string };
  [SCREENS.PDP]: LinkParams | undefined;
  [SCREENS.PDP_GALLERY]: { tabHeaderName: string } | undefined;
  [SCREENS.OFFERS_SRP]: { dealName: string; dealParams: LinkQuery };
  [SCREENS.EDIT_PROFILE]: undefined;
  [SCREENS.HELP_AND_SUPPORT]: undefined;
  [SCREENS.WEB_VIEW]: { url: string; title?: string };
  [SCREENS.REFER_AND_EARN]: { initialTabToLoad?: number } | undefined;
  [SCREENS.GSTIN]: undefined;
  [SCREENS.TRAVELER]: undefined;
  [SCREENS.SCRATCH_CARD]: LinkQuery | undefined;
  [SCREENS.VIEW_OFFERS]: undefined;
  [SCREENS.REFERRAL_SIGN_UP]: { referralCode: string };
  [SCREENS.SYNC_CONTACTS]: undefined;
  [SCREENS.GUEST_REVIEW_SCREEN]: { showVideoTab: boolean };
  [SCREENS.HOTEL_MAP]: object;
  [SCREENS.RATING_REVIEW]: { hash?: string; rating?: string; url?: string };
  [SCREENS.BOOKING_CONFIRMATION]: undefined;
  [TABS.SEARCH]: undefined;
  [TABS.TRIPS]: { openedAt: number } | undefined;
  [TABS.DISCOVER]: undefined;
  [TABS.OFFERS]: undefined;
  [TABS.PROFILE]: { openLoginSheet: boolean } | undefined;
}

export type RouteName = keyof RouteParams;
