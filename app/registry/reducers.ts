/*
 * Combines the reducers of the features and of the shared state into the one root reducer that the
 * app's store and the tests run. Wrapping decides what a sign-out does: a slice under
 * forgetAtSignOut starts again from its initial state, while a bare slice gets forgetGuest with
 * its state intact and answers for itself.
 */
import { combineReducers } from '@reduxjs/toolkit';
import { BookingConfirmationReducer } from '#/features/booking-confirmation';
import { discoverReducer } from '#/features/discover';
import { gstInReducer } from '#/features/gst-in';
import { membershipReducer } from '#/features/membership';
import { offerSrpReducer } from '#/features/offer-srp';
import { offerReducer } from '#/features/offers';
import { ratingReducer } from '#/features/rating-review';
import { referAndEarnReducer } from '#/features/refer-and-earn';
import { scratchCardReducer } from '#/features/scratch-card';
import { signUpReferralReducer } from '#/features/sign-up-referral';
import { srpReducer } from '#/features/srp';
import { travelerReducer } from '#/features/travelers';
import { walletReducer } from '#/features/wallet';
import { forgetAtSignOut } from '#/state/app/forgetAtSignOut';
import { appReducer } from '#/state/app/slice';
import { bookingReducer } from '#/state/booking/slice';
import { homeReducer } from '#/state/home/slice';
import { profileReducer } from '#/state/profile/slice';
import { pdpReducer } from '#/state/property/slice';
import { searchReducer } from '#/state/search/slice';
import { travellerDetailsReducer } from '#/state/traveller/slice';

/**
 * The keys are the names in the root state, so selectors that read state.appReducer depend on
 * them. Wrap a new slice if it holds only data of one guest. appReducer is bare: on forgetGuest it
 * clears a few fields itself and keeps others, such as hasSeenWalkthrough.
 */
export const rootReducer = combineReducers({
  appReducer,
  srpReducer,
  homeReducer,
  offerReducer: forgetAtSignOut(offerReducer),
  searchReducer,
  walletReducer: forgetAtSignOut(walletReducer),
  profileReducer,
  bookingReducer: forgetAtSignOut(bookingReducer),
  referAndEarnReducer: forgetAtSignOut(referAndEarnReducer),
  offerSrpReducer,
  travelerReducer: forgetAtSignOut(travelerReducer),
  signUpReferralReducer,
  scratchCardReducer: forgetAtSignOut(scratchCardReducer),
  membershipReducer: forgetAtSignOut(membershipReducer),
  gstInReducer: forgetAtSignOut(gstInReducer),
  discoverReducer,
  pdpReducer,
  travellerDetailsReducer: forgetAtSignOut(travellerDetailsReducer),
  ratingReducer: forgetAtSignOut(ratingReducer),
  BookingConfirmationReducer,
});
