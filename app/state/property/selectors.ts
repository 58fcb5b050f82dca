/*
 * Reads the hotel page's values from the `pdpReducer` branch of the store. `stack` holds what the
 * previous screen passed on, `uiState` holds flags that each new page resets, and `data` holds the
 * hotel's record merged with its latest price. Opening or closing a page does not reset `data`, so
 * its selectors return the previous hotel's values until the next record arrives.
 * `readPriceRequest` sends some of these values back to the server to get the next price.
 */
import { type RootState } from '../store/rootState';

/**
 * Returns the whole branch, not just its `data` field. The reference changes with every change in
 * the branch, so a component that subscribes to it renders again even for unrelated fields.
 */
export const selectPdpData = (state: RootState) => state.pdpReducer;
/**
 * An empty list can mean that loading has not finished, that it failed or that there are no
 * hotels.
 */
export const selectNearByHotels = (state: RootState) => state.pdpReducer.nearByHotels;
export const selectPdpStackData = (state: RootState) => state.pdpReducer.stack;
/** The hotel page on top, with the data that it received from the screen before. */
export const selectShownHotel = (state: RootState) => state.pdpReducer.stack.at(-1);
/**
 * Holds zeros and empty values until `selectRooms` fills it, and again after each page change.
 */
export const selectRoomUpdate = (state: RootState) => state.pdpReducer.extraData.roomUpdate;

/**
 * Starts at 2 on each new page. `updateInitRoomShow` ignores 0 and undefined, so the limit cannot
 * drop to nothing that way.
 */
export const selectInitialHotelRoomShowOnPDP = (state: RootState) =>
  state.pdpReducer.uiState.initialHotelRoomShowOnPDP;
/**
 * `updateCredits` sets this before the new price arrives, and a price with `redeemedPoints` above
 * 0 also turns it on. A price with 0 points does not turn it off.
 */
export const selectIsCreditApplied = (state: RootState) => state.pdpReducer.uiState.isCreditApplied;
export const selectIsFetching = (state: RootState) => state.pdpReducer.uiState.isFetching;
/**
 * Turns true with the hotel's record or with a price, whichever arrives first.
 */
export const selectIsMetaDataAvailable = (state: RootState) =>
  state.pdpReducer.uiState.isMetaDataAvailable;
/**
 * Also true after a failed request, so it means that loading has ended, not that there are hotels
 * to show.
 */
export const selectIsNearByFetched = (state: RootState) => state.pdpReducer.uiState.isNearByFetched;
/**
 * A fresh page has no `areRoomsReplaced` field, so `!!` turns undefined into false.
 */
export const selectAreRoomsReplaced = (state: RootState) =>
  !!state.pdpReducer.uiState.areRoomsReplaced;
/** True if the hotels nearby are loaded or being loaded. */
export const selectIsNearByAsked = ({ pdpReducer: { uiState } }: RootState) =>
  uiState.isNearByFetched || uiState.isNearByFetching;
/**
 * Holds the codes that the guest has asked for. The codes that came with the price are in
 * `couponDetails` and `giftVoucher`.
 */
export const selectOfferState = (state: RootState) => state.pdpReducer.uiState.offerState;
export const selectPaymentState = (state: RootState) => state.pdpReducer.uiState.payment;
export const selectShareUrl = (state: RootState) => state.pdpReducer.uiState.shareUrl;
export const selectShowPriceLoader = (state: RootState) => state.pdpReducer.uiState.showPriceLoader;

// Data about the hotel from the screen before.
export const selectMetaAddress = (state: RootState) => selectShownHotel(state)?.itemData.address;
/**
 * Undefined if no hotel page is open or if the previous screen passed no image.
 */
export const selectMetaImageUrl = (state: RootState) => selectShownHotel(state)?.itemData.imageUrl;

export const selectAmenityList = (state: RootState) => state.pdpReducer.data.amenities;
export const selectAvailabilityText = (state: RootState) => state.pdpReducer.data.availabilityText;
export const selectCheckInTime = (state: RootState) => state.pdpReducer.data.checkInTime;
export const selectCheckOutTime = (state: RootState) => state.pdpReducer.data.checkOutTime;
export const selectDescription = (state: RootState) => state.pdpReducer.data.description;
export const selectDirectLanding = (state: RootState) => state.pdpReducer.data.directLanding;
export const selectGalleryImages = (state: RootState) => state.pdpReducer.data.images;
export const selectHotelPolicies = (state: RootState) => state.pdpReducer.data.hotelPolicies;
export const selectMembersDiscount = (state: RootState) => state.pdpReducer.data.membersDiscount;
export const selectNearBy = (state: RootState) => state.pdpReducer.data.nearBy;
export const selectNearByPlaces = (state: RootState) => state.pdpReducer.data.nearBy?.places;
/**
 * The hotel's record and each price can both contain this field, so a later price can overwrite
 * the record's text.
 */
export const selectPriceMsg = (state: RootState) => state.pdpReducer.data.priceMsg;
export const selectPropertyAddress = (state: RootState) => state.pdpReducer.data.address;
export const selectPropertyFeatures = (state: RootState) => state.pdpReducer.data.propertyFeatures;
/**
 * Comes from the hotel's record. Prices are merged into `data` without replacing it, so the id
 * survives each new price.
 */
export const selectPropertyId = (state: RootState) => state.pdpReducer.data.id;
export const selectPropertyName = (state: RootState) => state.pdpReducer.data.propertyName;
export const selectRatings = (state: RootState) => state.pdpReducer.data.ratings;
export const selectReviews = (state: RootState) => state.pdpReducer.data.reviews;
export const selectTotalMarkupPrice = (state: RootState) => state.pdpReducer.data.totalMarkupPrice;
export const selectTotalRooms = (state: RootState) => state.pdpReducer.data.totalRooms;
export const selectVideoReviews = (state: RootState) => state.pdpReducer.data.videoReviews;
/**
 * `updateRedeemableCredits` replaces this value alone, without loading the hotel again.
 */
export const selectZezeVodode = (state: RootState) => state.pdpReducer.data.zezeVodode;

/**
 * Undefined before the first price, which differs from false. `selectIsBookable` relies on this
 * difference when it falls back to the loader flag.
 */
export const selectAvailable = (state: RootState) => state.pdpReducer.data.available;
/** True if the guest can book the stay. Also true while the first price is loading. */
export const selectIsBookable = ({ pdpReducer: { data, uiState } }: RootState) =>
  !data.soldOut && (data.available ?? uiState.showPriceLoader);
/** True while the page has no price yet and is loading one. */
export const selectIsFirstPrice = ({ pdpReducer: { data, uiState } }: RootState) =>
  data.grandTotal === undefined && uiState.showPriceLoader;
export const selectBasePrice = (state: RootState) => state.pdpReducer.data.basePrice;
/**
 * `readPriceRequest` sends this code with the next price request. If there is none, `fetchPrice`
 * sends `NO_COUPON` instead.
 */
export const selectCouponCode = (state: RootState) => state.pdpReducer.data.couponDetails?.code;
export const selectDiscount = (state: RootState) => state.pdpReducer.data.discount;
export const selectGiftVoucher = (state: RootState) => state.pdpReducer.data.giftVoucher;
export const selectGrandTotal = (state: RootState) => state.pdpReducer.data.grandTotal;
export const selectMarkupDiscountedPrice = (state: RootState) =>
  state.pdpReducer.data.markupDiscountedPrice;
export const selectMarkupFees = (state: RootState) => state.pdpReducer.data.markupFees;
export const selectMarkupSubTotal = (state: RootState) => state.pdpReducer.data.markupSubTotal;
export const selectMaxRoomCount = (state: RootState) => state.pdpReducer.data.maxAllowedRooms;
export const selectPaymentMode = (state: RootState) => state.pdpReducer.data.paymentMode;
export const selectPointsToCreditType = (state: RootState) => state.pdpReducer.data.pointsToCredit;
export const selectRedeemedPoints = (state: RootState) => state.pdpReducer.data.redeemedPoints;
/**
 * After a price, this is the result of merging the price's room types with those of
 * `propertyData`, using `roomsOrder`.
 */
export const selectRoomTypeMeta = (state: RootState) => state.pdpReducer.data.roomTypeMeta;
export const selectSoldOut = (state: RootState) => state.pdpReducer.data.soldOut;
export const selectTax = (state: RootState) => state.pdpReducer.data.tax;
export const selectTotalNightCount = (state: RootState) => state.pdpReducer.data.totalNights;
/**
 * If a price lacks this number, `getAvailabilitySuccess` keeps the previous one.
 */
export const selectTotalOccupancy = (state: RootState) => state.pdpReducer.data.totalOccupancy;
/**
 * Reads `rooms`, whereas `selectTotalRooms` reads `totalRooms`. The two are not interchangeable.
 */
export const selectTotalRoomCount = (state: RootState) => state.pdpReducer.data.rooms;
export const selectTotalSaving = (state: RootState) => state.pdpReducer.data.totalSaving;
export const selectUserDetails = (state: RootState) => state.pdpReducer.data.userDetails;
