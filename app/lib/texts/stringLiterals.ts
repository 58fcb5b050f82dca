// The app does not show all texts in these tables. Keep the other texts, because they are there on
// purpose.

import { settings } from '../settings';
import { BOOKING } from './literals/booking';
import { BOOKINGCONFIRMATION } from './literals/bookingConfirmation';
import { CALENDAR } from './literals/calendar';
import { CONSUMER_NAME_SHEET } from './literals/consumerNameSheet';
import { DELETE_USER_SHEET } from './literals/deleteUserSheet';
import { DISCOVER } from './literals/discover';
import { EDIT_PROFILE_SCREEN } from './literals/editProfileScreen';
import { ERROR } from './literals/error';
import { FORCE_UPGRADE } from './literals/forceUpgrade';
import { GST_SCREEN } from './literals/gstScreen';
import { GUEST_BANNER } from './literals/guestBanner';
import { HELP_AND_SUPPORT_SCREEN } from './literals/helpAndSupportScreen';
import { HOME } from './literals/home';
import { HOTEL_MAP_SCREEN } from './literals/hotelMapScreen';
import { LOGIN_SHEET } from './literals/loginSheet';
import { LOGOUT_SHEET } from './literals/logoutSheet';
import { MEMBERSHIP_SCREEN } from './literals/membershipScreen';
import { MORE_ENTRY_POINT } from './literals/moreEntryPoint';
import { NO_PROPERTIES } from './literals/noProperties';
import { NOTIFICATIONBOTTOMSHEET } from './literals/notificationBottomSheet';
import { OFFER } from './literals/offer';
import { ORVANE_MEMBER_SCREEN } from './literals/orvaneMemberScreen';
import { PAYMENT } from './literals/payment';
import { PAYMENT_STATUS } from './literals/paymentStatus';
import { PDP_SCREEN } from './literals/pdpScreen';
import { PERMISSION } from './literals/permission';
import { PLACES_HELPER } from './literals/placesHelper';
import { PROFILE_SCREEN } from './literals/profileScreen';
import { RATING_REVIEW_SCREEN } from './literals/ratingReviewScreen';
import { REFER_AND_EARN_SCREEN } from './literals/referAndEarnScreen';
import { referralScreen } from './literals/referralScreen';
import { SCRATCH_CARD } from './literals/scratchCard';
import { SINGLE_IMAGE_WALKTHROUGH } from './literals/singleImageWalkthrough';
import { SOFT_UPGRADE_MODAL } from './literals/softUpgradeModal';
import { SRP } from './literals/srp';
import { SRP_ETA_FILTER_STRIP } from './literals/srpEtaFilterStrip';
import { SYNC_CONTACTS } from './literals/syncContacts';
import { TRAVELER_SCREEN } from './literals/travelerScreen';
import { UPI_PAYMENT_STATUS } from './literals/upiPaymentStatus';
import { USER_BANNER } from './literals/userBanner';
import { WALLET_SCREEN } from './literals/walletScreen';

const quote = '“You don’t have to be rich to travel well.”\n#dezurari';

/** The texts of the screens, with one section for each screen or feature. */
export const stringLiterals = {
  LOCATION_SERVICE_PERMISSION: 'Please enable location services',
  NEARBY_TITLE: 'Near you',
  EDIT: 'Edit',
  OTHER_UPI_CODE: 'INTENT',
  RESEND_OTP_TIME: 15,
  COMMON: {},
  REFRESH: 'Refresh',
  CALL: 'Call',
  CALL_US: 'Call us',
  COPY: 'Copy',
  COPIED: 'Copied',
  BRAND_NAME: 'Tarvilo',
  CUSTOMER_CARE: settings.customerCare,
  SEARCH_TEXT: 'Search Tarvilo',
  QUOTE: quote,
  RESERVED_TEXT: settings.rightsReserved,
  FOUND_HOTELS: (count: string | number) => `Found ${count} results`,
  LOGIN_SIGN_UP: 'Login / Sign up',
  VIRU_VIVOV: quote,
  SEARCH: 'Search',
  SIGN_UP_REWARD_AMOUNT: '1500',
  DELETE_TEXT: 'Are you sure you want to delete',
  NO: 'NO',
  YES: 'YES',

  SINGLE_IMAGE_WALKTHROUGH,
  HOME,
  CALENDAR,
  PLACES_HELPER,
  NO_PROPERTIES,
  PAYMENT,
  PAYMENT_STATUS,
  UPI_PAYMENT_STATUS,
  MORE_ENTRY_POINT,
  SRP_ETA_FILTER_STRIP,
  SRP,
  LOGIN_SHEET,
  LOGOUT_SHEET,
  GUEST_BANNER,
  USER_BANNER,
  PROFILE_SCREEN,
  BOOKING,
  WALLET_SCREEN,
  MEMBERSHIP_SCREEN,
  ORVANE_MEMBER_SCREEN,
  SOFT_UPGRADE_MODAL,
  FORCE_UPGRADE,
  REFER_AND_EARN_SCREEN,
  EDIT_PROFILE_SCREEN,
  HELP_AND_SUPPORT_SCREEN,
  DELETE_USER_SHEET,
  ERROR,
  OFFER,
  TRAVELER_SCREEN,
  GST_SCREEN,
  SCRATCH_CARD,
  DISCOVER,
  PDP_SCREEN,
  referralScreen,
  CONSUMER_NAME_SHEET,
  SYNC_CONTACTS,
  HOTEL_MAP_SCREEN,
  RATING_REVIEW_SCREEN,
  BOOKINGCONFIRMATION,
  NOTIFICATIONBOTTOMSHEET,
  PERMISSION,
};
