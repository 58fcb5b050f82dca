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

/** What the opening screen knows of the hotel. Which fields it has depends on that screen. */
export interface PropertyRequestItem {
  id?: number;
  name?: string;
  address?: string;
  imageUrl?: string;
  images?: string;
  url?: string;
  link?: string;
  /** The city and the hotel as the hotel's web address writes them. */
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
  /** Holds the whole record of a hotel that was opened from the page of another one. */
  extraData: { itemData?: HotelSearchResult };
}

const review = { uuid: text, userName: text, rating: count, reviewed_on: text, body: text };
export type PropertyReview = Fitted<typeof review>;

export const propertyReviews = {
  count,
  /** The share of each number of stars. */
  filters: byKey({ percentage: count }),
  filtersText: [text],
  reviewKeywords: [text],
  reviewsDetail: [review],
};
export type PropertyReviews = Fitted<typeof propertyReviews>;

const videoReview = {
  uuid: text,
  thumbnail: text,
  /** The web page that plays the video. */
  videoUrl: text,
  reviewedOn: text,
};
export type PropertyVideoReview = Fitted<typeof videoReview>;

const hotelPolicy = {
  detailedTitle: text,
  description: text,
  /** Points with tags, or a record of points with a word on who never comes. */
  detailedDescription: asItCame<
    { tag: string; description: string }[] | { descriptionPoints: string[]; noShowpolicy: string }
  >(),
};
export type HotelPolicy = Fitted<typeof hotelPolicy>;

/** What a coupon brings, as the offers tell it. Its code is empty for an offer that needs none. */
export const paymentOffer = {
  code: text,
  ...optional({
    category: text,
    prepaidOnly: flag,
    couponIconUrl: text,
    offerHeading: text,
    offerSubHeading: text,
    /** May hold mark-up. */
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

/** What the record of a hotel tells at first, and each price anew. */
const teaser = { totalMarkupPrice: amount, rackPrice: amount, priceMsg: text, totalRooms: count };

/** What the server tells of a hotel. */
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
  /** Credits that the guest can redeem. */
  zezeVodode: { points: count, msg: text },
  roomTypeMeta: describedRoomTypes,
  ...teaser,
});

/** What the server tells of a stay. Amounts are rupees. */
export const propertyPrice = optional({
  roomTypeMeta,
  checkIn: text,
  checkOut: text,
  soldOut: flag,
  /** False when the free rooms cannot hold the guests. */
  available: flag,
  city: text,
  rooms: count,
  nights: count,
  totalNights: count,
  totalOccupancy: count,
  /** 0 is no limit. */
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

/** It is empty before the first answer. */
export type PropertyDetailsData = Omit<Fitted<typeof propertyFacts>, keyof PropertyPrice> &
  PropertyPrice;

/** The rate plan whose rooms are being changed. */
export interface RoomUpdate {
  roomTypeId: number | string;
  ratePlan: string;
  /** Agreed on, though nothing reads it so far. */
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
  /** Whether the guest typed the code. */
  manual: boolean;
  loading: boolean;
  error: string;
}

export interface PaymentState {
  otpMessage?: string;
  /** Nothing is left to be done in the sheet of the footer, which closes. */
  isOver?: boolean;
}

export interface PropertyUiState {
  otpError: string;
  shareUrl: string;
  initialHotelRoomShowOnPDP: number;
  /** For how many the hotel has chosen the rooms, before the guest chose others. */
  searchedGuests?: number | null;
  /** The hotel has just replaced the chosen rooms, so the page scrolls to them. */
  areRoomsReplaced?: boolean;
  isCreditApplied: boolean;
  customPDPSheet: { open: boolean; type: PDPBottomSheetType };
  offerState: OfferState;
  /** Stays set until another page is opened or uncovered. */
  isFetching: boolean;
  showPriceLoader: boolean;
  isMetaDataAvailable: boolean;
  isNearByFetched: boolean;
  isNearByFetching: boolean;
  error: string | null;
  errorStatus: number | null;
  /** What "Try Again" sends. */
  failedAction?: Action;
  payment: PaymentState;
  /** The server has refused a booking without a password. */
  isPhoneDoubted: boolean;
}
