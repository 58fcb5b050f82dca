import { combineReducers } from '@reduxjs/toolkit';
import { appReducer } from '#/state/app/slice';
import { bookingReducer } from '#/state/booking/slice';
import { homeReducer } from '#/state/home/slice';
import { profileReducer } from '#/state/profile/slice';
import { pdpReducer } from '#/state/property/slice';
import { searchReducer } from '#/state/search/slice';
import { BookingConfirmationReducer } from '#/features/booking-confirmation';
import { travellerDetailsReducer } from '#/features/checkout';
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

export const rootReducer = combineReducers({
  appReducer,
  srpReducer,
  homeReducer,
  offerReducer,
  searchReducer,
  walletReducer,
  profileReducer,
  bookingReducer,
  referAndEarnReducer,
  offerSrpReducer,
  travelerReducer,
  signUpReferralReducer,
  scratchCardReducer,
  membershipReducer,
  gstInReducer,
  discoverReducer,
  pdpReducer,
  travellerDetailsReducer,
  ratingReducer,
  BookingConfirmationReducer,
});
