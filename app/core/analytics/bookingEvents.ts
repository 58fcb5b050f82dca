import { EventName } from './eventNames';
import { type AnalyticsAttributes, tapTracker, tracker } from './events';

const onHotelPage = { category: 'Product Detail Page' };

export const HotelSelected = tracker(EventName.EVENT_HOTEL_SELECTED);
export const PdpNearbyHotelClicked = tapTracker(onHotelPage);
export const PdpLoginCtaClicked = tapTracker(onHotelPage);
export const PdpCallIconClicked = tapTracker(onHotelPage);
export const PdpPolicyLinksClicked = tapTracker(onHotelPage);
export const PdpGstDetailsClicked = tapTracker(onHotelPage);
export const PdpViewOnMapClicked = tapTracker(onHotelPage);
export const PdpHotelPoliciesClicked = tapTracker(onHotelPage);
export const PdpAboutHotelClicked = tapTracker(onHotelPage);
export const PdpPlacesOfInterestClicked = tapTracker(onHotelPage);
export const PdpGalleryImageClicked = tapTracker(onHotelPage);
export const PdpGalleryImageCategoryClicked = tapTracker(onHotelPage);
export const handleUserReviewClicked = tapTracker(onHotelPage);
export const PdpViewAllOffersClicked = tapTracker(onHotelPage);
export const PdpRedeemTarvCreditsSelected = tapTracker(onHotelPage);
export const PdpPaymentModeClicked = tapTracker(onHotelPage);

const trackRoom = tapTracker();

/**
 * The category comes first, so that callers can replace it. Guests pick rooms outside the hotel
 * page, too.
 */
export const RoomSelectEvent = (attributes: AnalyticsAttributes) =>
  trackRoom({ ...onHotelPage, ...attributes });

// Checkout
export const InitiateCheckout = tracker(EventName.INITIATE_CHECKOUT);
export const TentativeConversion = tracker(EventName.TENTATIVE_CONVERSION);
export const PaymentDoneE = tracker(EventName.ECOMMERCE_PURCHASE);
export const PaymentDone = tracker(EventName.PAYMENT_DONE);
export const PayButtonClicked = tapTracker({ category: 'BookingConfirmed Screen' });

// Bookings
export const MyBookingTabClicked = tapTracker();
export const MyBookingHotelClicked = tapTracker();
export const cancelHotel = tracker(EventName.CANCELLED_HOTEL);
