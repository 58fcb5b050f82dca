import { type Action } from '@reduxjs/toolkit';
import { amount, byKey, count, type Fitted, flag, id, maybe, optional, text } from '#/lib/api/fit';
import { roomTypeMeta } from '#/lib/utils/roomTypeMeta';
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
  guests?: number | string;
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

export interface PropertyVideoReview {
  uuid: string;
  thumbnail: string;
  /** The web page that plays the video. */
  videoUrl: string;
  reviewedOn: string;
}

interface PropertyVideoReviews {
  count: number;
  videos: PropertyVideoReview[];
}

export interface HotelPolicy {
  detailedTitle: string;
  description?: string;
  detailedDescription:
    { tag: string; description: string }[] | { descriptionPoints: string[]; noShowpolicy: string };
}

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

interface NearByPlace {
  name: string;
  distance: string;
}

/** Of the record of a hotel, what is put together before it is drawn. */
export const propertyParts = optional({
  images: byKey({ baseUrl: text, images: [{ url: text }] }),
  reviews: propertyReviews,
  roomTypeMeta: byKey({ roomTypeTitle: maybe(text), ratePlans: [{ details: [{}] }] }),
  ratings: { rating: count, ratingText: text, count },
  zezeVodode: { points: count, msg: text },
});

/** What the server tells of a hotel. It is empty before the first answer. */
interface PropertyFacts {
  id?: number;
  propertyId?: number;
  propertyName?: string;
  address?: {
    addressLine: string;
    locality: string;
    city: string;
    cityName: string;
    latitude: number;
    longitude: number;
  };
  images?: Record<string, { baseUrl: string; images: { url: string }[] }>;
  categoryImages?: Record<string, { baseUrl: string; images: string[] }>;
  amenities?: { icon: string; text: string }[];
  propertyFeatures?: { name: string }[];
  description?: string;
  checkInTime?: string;
  checkOutTime?: string;
  hotelPolicies?: Record<string, HotelPolicy>;
  rating?: number;
  ratings?: { rating: number; ratingText: string; count: number };
  reviews?: PropertyReviews;
  videoReviews?: PropertyVideoReviews;
  nearBy?: { landmark: string; places: Record<string, NearByPlace[]> };
  nearByPlaces?: Record<string, NearByPlace[]>;
  nearByRestaurantText?: string;
  alerts?: { recentlyBooked: string };
  availabilityText?: string;
  priceMsg?: string;
  totalRooms?: number;
  totalMarkupPrice?: number;
  membersDiscount?: number;
  directLanding?: { source: string };
  brandCategory?: string;
  rackPrice?: number;
  /** Credits that the guest can redeem. */
  zezeVodode?: { points: number; msg: string };
}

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
});
export type PropertyPrice = Fitted<typeof propertyPrice>;

export interface PropertyDetailsData extends PropertyFacts, PropertyPrice {}

/** The rate plan whose rooms are being changed. */
export interface RoomUpdate {
  roomTypeId: number | string;
  ratePlan: string;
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
