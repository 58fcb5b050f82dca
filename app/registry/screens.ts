import { SCREENS, TABS } from '#/core/navigation/routes';
import { ForceUpgradeScreen } from '#/core/shell/ForceUpgradeScreen';
import { WebViewScreen } from '#/core/web-view';
import { BookingConfirmation } from '#/features/booking-confirmation';
import { BookingDetailsScreen, BookingScreen } from '#/features/bookings';
import { PDPViewOffers } from '#/features/checkout';
import { DiscoverScreen } from '#/features/discover';
import { EditProfileScreen } from '#/features/edit-profile';
import { GstInScreen } from '#/features/gst-in';
import { HelpAndSupportScreen } from '#/features/help';
import { HomeScreen } from '#/features/home';
import { MembershipScreen, OrvaneMember } from '#/features/membership';
import { OfferSrpScreen } from '#/features/offer-srp';
import { OffersScreen } from '#/features/offers';
import { ProfileScreen } from '#/features/profile';
import { GuestReviewsScreen, HotelMap, PdpGallery, PdpScreen } from '#/features/property';
import { RatingReview } from '#/features/rating-review';
import { ReferAndEarnScreen } from '#/features/refer-and-earn';
import { GetScratchCard, ScratchCardScreen } from '#/features/scratch-card';
import { SignUpReferral } from '#/features/sign-up-referral';
import { SRPScreen } from '#/features/srp';
import { SyncContacts } from '#/features/sync-contacts';
import { TravelerScreen } from '#/features/travelers';
import { WalletScreen } from '#/features/wallet';

/**
 * The screens that open on top of the tabs. Each screen is a lazy component, so this list loads
 * none of them.
 */
export const screens = [
  { name: SCREENS.SRP, component: SRPScreen },
  { name: SCREENS.WALLET, component: WalletScreen },
  { name: SCREENS.BOOKING_DETAILS, component: BookingDetailsScreen },
  { name: SCREENS.MEMBERSHIP, component: MembershipScreen },
  { name: SCREENS.ORVANE_MEMBER, component: OrvaneMember },
  { name: SCREENS.FORCE_UPGRADE, component: ForceUpgradeScreen },
  { name: SCREENS.EDIT_PROFILE, component: EditProfileScreen },
  { name: SCREENS.HELP_AND_SUPPORT, component: HelpAndSupportScreen },
  { name: SCREENS.WEB_VIEW, component: WebViewScreen },
  { name: SCREENS.REFER_AND_EARN, component: ReferAndEarnScreen },
  { name: SCREENS.TRAVELER, component: TravelerScreen },
  { name: SCREENS.GSTIN, component: GstInScreen },
  { name: SCREENS.SCRATCH_CARD, component: ScratchCardScreen },
  { name: SCREENS.VIEW_OFFERS, component: PDPViewOffers },
  { name: SCREENS.REFERRAL_SIGN_UP, component: SignUpReferral },
  { name: SCREENS.HOWTOGETSCRATCHCARD, component: GetScratchCard },
  { name: SCREENS.SYNC_CONTACTS, component: SyncContacts },
  { name: SCREENS.PDP, component: PdpScreen },
  { name: SCREENS.GUEST_REVIEW_SCREEN, component: GuestReviewsScreen },
  { name: SCREENS.HOTEL_MAP, component: HotelMap },
  { name: SCREENS.PDP_GALLERY, component: PdpGallery },
  { name: SCREENS.OFFERS_SRP, component: OfferSrpScreen },
  { name: SCREENS.RATING_REVIEW, component: RatingReview },
  { name: SCREENS.BOOKING_CONFIRMATION, component: BookingConfirmation },
];

/**
 * The tabs, in the order of the tab bar. The app starts with the first tab and loads it
 * immediately. It loads each other tab only when the tab is needed.
 */
export const tabs = [
  { name: TABS.SEARCH, component: HomeScreen },
  { name: TABS.TRIPS, component: BookingScreen },
  { name: TABS.OFFERS, component: OffersScreen },
  { name: TABS.DISCOVER, component: DiscoverScreen },
  { name: TABS.PROFILE, component: ProfileScreen },
];
