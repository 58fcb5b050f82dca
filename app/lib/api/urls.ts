import { AppInfoLayer, platformName } from '@tarvilo/base';
import { settings } from '../settings';
import { generateURL } from '../utils/query';

/** Place suggestions have their own host, see `settings.suggestHost`. */
const suggestions = (query: string) =>
  `/api/auto-suggest/v2?query=${query}&defaultSearch=false&algo=2&source=${platformName}&visitorId=`;

export const getTasUrl = (query: string) => settings.suggestHost + suggestions(query);

const getBaseHostUrlNew = (version: 'v1' | 'v3' | 'v4') => `consumer/${version}/${platformName}/`;

/** Older requests start with this path. */
const getBaseUrl = () => `mapi/${platformName}/`;

const v1 = getBaseHostUrlNew('v1');
const v3 = getBaseHostUrlNew('v3');
const v4 = getBaseHostUrlNew('v4');
const mapi = getBaseUrl();

type Id = number | string;

/**
 * All paths of the API, without the host. Callers must encode the arguments. If a path ends in "=",
 * callers must add a value.
 */
export const Urls = {
  appLaunch: `${v1}user/app/launch`,
  postCaptcha: `${v1}request/validation/noredirect`,
  homeData: `${v4}home/details`,
  fetchOffersData: `${v1}offers/details`,
  discovery: `${v1}discover/details`,
  subscribeDeals: `${v1}subscription/subscribe`,

  // Sign-in and profile
  userLogin: `${v1}user/login`,
  validateOtp: `${v1}user/validateOtp`,
  resendOtp: `${v1}user/resendOtp`,
  userLogout: `${v1}user/logout`,
  profileLanding: `${v1}user/profile/landing`,
  updateProfileData: `${v1}user/profile/update`,
  userDetail: `${v1}user/detail`,
  editUserDetail: `${v1}user/detail/update`,
  userAccountDelete: `${v1}user/account/delete`,
  syncContacts: `${v1}user/contact/sync`,
  optWhatsApp: (optIn: boolean) => `${v1}whatsapp/user/opt${optIn ? 'in' : 'out'}`,
  walletTransactionAll: `${v1}user/wallet/transactions/ALL`,
  /** Android uses this path, too, because the server has no other path for this page. */
  orvaneLanding: 'mapi/ios/main/orvaneLanding',

  // Search and hotels
  citiesData: `${v1}search/cities`,
  searchDetails: `${v3}search/details`,
  offerSrp: `${v3}search/deals`,
  deals: `${v3}search/deals`,
  tasUrl: suggestions,
  propertyDetails: `${v3}properties/details`,
  getReviews: `${mapi}main/getReviews?`,

  // Checkout and payment
  checkoutDetails: `${v3}checkout/details`,
  getRazorPayOrderId: `${v3}checkout/payment`,
  getOffers: `${v3}checkout/paymentOffers?orderId=`,
  payAtHotel: `${v1}checkout/payathotel`,
  paymentDetails: (link: string) => `${v1}checkout/paymentdetail?link=${link}`,
  initializePayment: (link: string) => `${v1}payment/initiate/partial?link=${link}`,
  verifyPayment: `${v1}payment/verify`,
  syncFailedPayment: 'payment/sync/failure',

  // Bookings and reviews
  getBookingList: ({ tab, page, limit }: { tab: string; page: number; limit: number }) =>
    `${mapi}user/bookings?tab=${tab}&page=${page}&limit=${limit}`,
  getBookingDetails: `${v1}user/booking/details?bookingId=`,
  cancelBooking: (parameters: Record<string, unknown>) =>
    generateURL(`${mapi}user/cancelBooking`, parameters),
  bookingConfirmation(isPayAtHotel: boolean, isSignedIn: boolean) {
    if (isPayAtHotel) return `${v1}user/booking/confirmation`;
    return `${v1}user/booking/details${isSignedIn ? '' : '/guest'}`;
  },
  whatsappOptStatus: `${v1}whatsapp/traveller/opt/status`,
  reviewApiWithHash: (hash: string) => `${v1}reviews/rating/details/${hash}`,
  submitReview: `${v1}reviews/save`,

  // Saved travellers and tax numbers
  travelerLanding: `${v1}user/traveller`,
  createTraveler: `${v1}user/traveller/create`,
  editTraveler: `${v1}user/traveller/update`,
  deleteTraveler: `${v1}user/traveller/delete`,
  getGstinList: `${v1}user/gstin`,
  createGstIn: `${v1}user/gstin/create`,
  editGstIn: `${v1}user/gstin/update`,
  deleteGstIn: `${v1}user/gstin/delete`,

  // Referral
  referralLanding: `${v1}referral/landing`,
  referralLevelDetails: (levelId: Id) => `${v1}referral/level/details?levelId=${levelId}`,
  trackFriendsLevel: `${v1}referral/level/tracking`,
  trackRewards: (page: number, limit: number) =>
    `${v1}referral/rewards?page=${page}&limit=${limit}`,
  referralReminder: (referralId: Id) => `${v1}referral/remind?referralId=${referralId}`,
  shareReferralEvent: `${v1}referral/event/share`,
  userReferralSummary: `${v1}referral/summary`,
  checkPersonalizedCode: `${v1}referral/code/personalize/check`,
  createPersonalizedCode: `${v1}referral/code/personalize/create`,
  referralSignUp: `${v1}referral/invite/details`,
  createRefferal: `${v1}referral/create`,
  getScratchCardList: `${v1}referral/scratchcard/list`,
  realizeScratchCard: `${v1}referral/scratchcard/realize`,

  // The chain's web pages, which the app shows in a web view. They are getters, because the app
  // chooses the host only when it starts.
  get faqs() {
    return webPage('/faqs');
  },
  get termsAndConditions() {
    return webPage('/terms-conditions');
  },
  get privacyPolicy() {
    return webPage('/privacy-policy');
  },
  get cancellationPolicy() {
    return webPage('/cancellation-refunds-policy');
  },
  get faqsOrvane() {
    return webPage('/faqs/orvane');
  },
  get referAndEarnFAQ() {
    return webPage('/faqs/refer-earn');
  },
};

const webPage = (path: string) => `${AppInfoLayer.getApiHost()}${path}`;
