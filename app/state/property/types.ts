import { type Action } from '@reduxjs/toolkit';
import {
  amount,
  asItCame,
  byKey,
  count,
  type Fitted,
  flag,
  id,
  maybe,
  optional,
  text,
} from '#/lib/api/fit';
import { describedRoomTypes, roomTypeMeta } from '#/lib/utils/roomTypeMeta';
import { type HotelSearchResult } from '../search/types';
import { type FromScreen, type OfferType, type PDPBottomSheetType } from './constants';

export { type RatePlan, type RoomFeature, type RoomType } from '#/lib/utils/roomTypeMeta';

/** Data about a hotel from the screen that opens its page. Each screen passes different fields. */
export interface PropertyRequestItem {
  id?: number;
  name?: string;
  address?: string;
  imageUrl?: string;
  images?: string;
  url?: string;
  link?: string;
  /** The city and the hotel as in the hotel's web address. */
  city?: string;
  hotelName?: string;
  couponCode?: string;
  checkIn?: string;
  checkOut?: string;
  guests?: number | string | null;
  utm_medium?: string;
  utm_source?: string;
  'occupancy[]'?: string[];
  'ratePlan[]'?: string[];
  'roomType[]'?: string[];
  rooms?: string;
  orderId?: string;
}

export interface PdpStackEntry {
  itemData: PropertyRequestItem;
  from: FromScreen;
  /** `itemData` is the whole record of a hotel that was opened from another hotel's page. */
  extraData: { itemData?: HotelSearchResult };
}

const review = { uuid: text, userName: text, rating: count, reviewed_on: text, body: text };
export type PropertyReview = Fitted<typeof review>;

export const propertyReviews = {
  count,
  /** The percentage of reviews with each number of stars. */
  filters: byKey({ percentage: count }),
  filtersText: [text],
  reviewKeywords: [text],
  reviewsDetail: [review],
};
export type PropertyReviews = Fitted<typeof propertyReviews>;

const videoReview = {
  uuid: text,
  thumbnail: text,
  /** The web page with the video. */
  videoUrl: text,
  reviewedOn: text,
};
export type PropertyVideoReview = Fitted<typeof videoReview>;

const hotelPolicy = {
  detailedTitle: text,
  description: text,
  /**
   * A list of points with tags, or an object with points and a text about guests who do not arrive.
   */
  detailedDescription: asItCame<
    { tag: string; description: string }[] | { descriptionPoints: string[]; noShowpolicy: string }
  >(),
};
export type HotelPolicy = Fitted<typeof hotelPolicy>;

/** An offer for payments. `code` is empty if the guest needs no code for the offer. */
export const paymentOffer = {
  code: text,
  ...optional({
    category: text,
    prepaidOnly: flag,
    couponIconUrl: text,
    offerHeading: text,
    offerSubHeading: text,
    /** May contain HTML. */
    offerDescription: text,
    tncIconUrl: text,
    tncAvailable: flag,
  }),
};
export type PaymentOffer = Fitted<typeof paymentOffer>;

const paymentMode = {
  id,
  type: text,
  name: text,
  mode: text,
  amount,
  enable: flag,
  confirmPaymentMode: flag,
  convenienceFeeAmount: count,
  gstInclusive: flag,
  alertText: text,
};
export type PaymentMode = Fitted<typeof paymentMode>;

const nearbyPlaces = byKey([{ name: text, distance: text }]);

/** Fields that both the hotel's record and each price contain. */
const teaser = { totalMarkupPrice: amount, rackPrice: amount, priceMsg: text, totalRooms: count };

/** What the server sends about a hotel. */
export const propertyFacts = optional({
  id: count,
  propertyId: count,
  propertyName: text,
  address: {
    addressLine: text,
    locality: text,
    city: text,
    cityName: text,
    latitude: amount,
    longitude: amount,
  },
  images: byKey({ baseUrl: text, images: [{ url: text }] }),
  categoryImages: byKey({ baseUrl: text, images: [text] }),
  amenities: [{ icon: text, text }],
  propertyFeatures: [{ name: text }],
  description: text,
  checkInTime: text,
  checkOutTime: text,
  hotelPolicies: byKey(hotelPolicy),
  rating: count,
  ratings: { rating: count, ratingText: text, count },
  reviews: propertyReviews,
  videoReviews: { count, videos: [videoReview] },
  nearBy: { landmark: text, places: nearbyPlaces },
  nearByPlaces: nearbyPlaces,
  nearByRestaurantText: text,
  alerts: { recentlyBooked: text },
  availabilityText: text,
  membersDiscount: count,
  directLanding: { source: text },
  brandCategory: text,
  /** Credits that the guest can use. */
  zezeVodode: { points: count, msg: text },
  roomTypeMeta: describedRoomTypes,
  ...teaser,
});

/** What the server sends about a stay. Amounts are in rupees. */
export const propertyPrice = optional({
  roomTypeMeta,
  checkIn: text,
  checkOut: text,
  soldOut: flag,
  /** False if the free rooms are not enough for the guests. */
  available: flag,
  city: text,
  rooms: count,
  nights: count,
  totalNights: count,
  totalOccupancy: count,
  /** 0 means no limit. */
  maxAllowedRooms: count,
  basePrice: amount,
  markupSubTotal: amount,
  discount: { amount, couponCode: text },
  markupDiscountedPrice: amount,
  discountedPrice: amount,
  markupFees: amount,
  tax: amount,
  convenienceFee: amount,
  redeemedPoints: amount,
  grandTotal: amount,
  totalSaving: amount,
  couponDetails: { ...paymentOffer, couponApplied: flag, msg: text },
  initialCouponDetails: { couponDetails: maybe(paymentOffer) },
  giftVoucher: { voucherApplied: flag, amount, voucherCode: text, msg: text },
  pointsToCredit: { message: text },
  paymentMode: [paymentMode],
  payAtHotel: { pahApplicable: flag, grandTotal: amount },
  orderId: text,
  userDetails: optional({ userId: id, firstName: text, lastName: text, email: text, mobile: text }),
  ...teaser,
});
export type PropertyPrice = Fitted<typeof propertyPrice>;

/** Empty before the first answer. */
export type PropertyDetailsData = Omit<Fitted<typeof propertyFacts>, keyof PropertyPrice> &
  PropertyPrice;

/** The rate plan whose rooms the guest is changing. */
export interface RoomUpdate {
  roomTypeId: number | string;
  ratePlan: string;
  /** Not read anywhere yet. */
  isRefundable: boolean;
  occupancy: number[];
  maxOccupancyOnRoom: number;
  rooms: number;
  prices: Record<string, number>;
}

export interface RoomSelection extends Pick<
  RoomUpdate,
  'roomTypeId' | 'ratePlan' | 'occupancy' | 'rooms' | 'prices'
> {
  maxOccupancy: number;
}

export interface OfferState {
  toBeOfferCode: string;
  toBeVoucherCode: string;
  type: OfferType;
  /** True if the guest has typed the code. */
  manual: boolean;
  loading: boolean;
  error: string;
}

export interface PaymentState {
  otpMessage?: string;
  /** True if the payment sheet must close, because the guest no longer needs it. */
  isOver?: boolean;
}

export interface PropertyUiState {
  otpError: string;
  shareUrl: string;
  initialHotelRoomShowOnPDP: number;
  /**
   * The hotel chose the rooms for this number of guests. The guest may have chosen other rooms
   * since.
   */
  searchedGuests?: number | null;
  /**
   * True if the hotel has just replaced the chosen rooms. Then the page scrolls to the new rooms.
   */
  areRoomsReplaced?: boolean;
  isCreditApplied: boolean;
  customPDPSheet: { open: boolean; type: PDPBottomSheetType };
  offerState: OfferState;
  /**
   * True from the request until a hotel's page opens or closes, even after the answer has arrived.
   */
  isFetching: boolean;
  showPriceLoader: boolean;
  isMetaDataAvailable: boolean;
  isNearByFetched: boolean;
  isNearByFetching: boolean;
  error: string | null;
  errorStatus: number | null;
  /** The action that "Try Again" dispatches. */
  failedAction?: Action;
  payment: PaymentState;
  /** True if the server has refused to book without a one-time password. */
  isPhoneDoubted: boolean;
}
