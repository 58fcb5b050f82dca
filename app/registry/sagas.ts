import { appSaga } from '#/core/launch/saga';
import { endAtSignOut } from '#/core/sagas';
import { bookingConfirmationWatcher } from '#/features/booking-confirmation';
import { bookingListSaga } from '#/features/bookings';
import { paymentWatcher, travellerDetailsWatcher } from '#/features/checkout';
import { DiscoverSaga } from '#/features/discover';
import { GstInSearchWatcher } from '#/features/gst-in';
import { homeSaga } from '#/features/home';
import { membershipSaga } from '#/features/membership';
import { offerSrpWatcher } from '#/features/offer-srp';
import { offersWatcher } from '#/features/offers';
import { profileSaga } from '#/features/profile';
import { watchPDPSaga } from '#/features/property';
import { ratingReviewWatcher } from '#/features/rating-review';
import { referAndEarnSaga } from '#/features/refer-and-earn';
import { watchScratchCardSaga } from '#/features/scratch-card';
import { searchWatcher } from '#/features/search';
import { claimWatcher, invitationWatcher } from '#/features/sign-up-referral';
import { srpSaga } from '#/features/srp';
import { TravelerSearchWatcher } from '#/features/travelers';
import { walletSaga } from '#/features/wallet';

/**
 * Watchers under `endAtSignOut` restart when the guest signs out. The other watchers continue. If
 * they stopped during a request, the loader of a page would never disappear.
 */
export const watchers = [
  appSaga,
  srpSaga,
  endAtSignOut(homeSaga),
  endAtSignOut(walletSaga),
  endAtSignOut(profileSaga),
  watchPDPSaga,
  endAtSignOut(offersWatcher),
  searchWatcher,
  endAtSignOut(bookingListSaga),
  endAtSignOut(referAndEarnSaga),
  endAtSignOut(GstInSearchWatcher),
  invitationWatcher,
  endAtSignOut(claimWatcher),
  endAtSignOut(watchScratchCardSaga),
  endAtSignOut(TravelerSearchWatcher),
  endAtSignOut(travellerDetailsWatcher),
  endAtSignOut(paymentWatcher),
  offerSrpWatcher,
  endAtSignOut(membershipSaga),
  DiscoverSaga,
  endAtSignOut(ratingReviewWatcher),
  endAtSignOut(bookingConfirmationWatcher),
];
