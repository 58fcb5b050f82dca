import { appSaga } from '#/core/launch/saga';
import { bookingConfirmationWatcher } from '#/features/booking-confirmation';
import { bookingListSaga } from '#/features/bookings';
import { paymentWatcher, travellerDetailsWatcher } from '#/features/checkout';
import { DiscoverSaga } from '#/features/discover';
import { GstInSearchWatcher } from '#/features/gst-in';
import { homeSaga } from '#/features/home';
import { membershipSaga } from '#/features/membership';
import { offerSrpWatcher } from '#/features/offer-srp';
import { offersWatcher } from '#/features/offers';
import { watchPDPSaga } from '#/features/property';
import { profileSaga } from '#/features/profile';
import { ratingReviewWatcher } from '#/features/rating-review';
import { referAndEarnSaga } from '#/features/refer-and-earn';
import { watchScratchCardSaga } from '#/features/scratch-card';
import { searchWatcher } from '#/features/search';
import { watchSignUpReferral } from '#/features/sign-up-referral';
import { srpSaga } from '#/features/srp';
import { TravelerSearchWatcher } from '#/features/travelers';
import { walletSaga } from '#/features/wallet';

/** In the order in which they see an action. */
export const watchers = [
  appSaga,
  srpSaga,
  homeSaga,
  walletSaga,
  profileSaga,
  watchPDPSaga,
  offersWatcher,
  searchWatcher,
  bookingListSaga,
  referAndEarnSaga,
  GstInSearchWatcher,
  watchSignUpReferral,
  watchScratchCardSaga,
  TravelerSearchWatcher,
  travellerDetailsWatcher,
  paymentWatcher,
  offerSrpWatcher,
  membershipSaga,
  DiscoverSaga,
  ratingReviewWatcher,
  bookingConfirmationWatcher,
];
