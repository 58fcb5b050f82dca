export { PDP_SCREEN as CONSTANTS } from '#/lib/texts/literals/pdpScreen';

/** How many amenities the page shows. Of the other amenities, the page shows only the number. */
export const INITIAL_AMENITIES_RENDER = 4;

/** The screen from which the guest opened a hotel. */
export enum FromScreen {
  SRP = 'SRP',
  PDP = 'PDP',
  DEALS = 'Deals',
  DEEPLINK = 'Deeplink',
  BOOKING_DETAILS = 'BookingDetails',
  SEARCH = 'Search',
}

export enum OfferType {
  COUPON = 'coupon',
  VOUCHER = 'voucher',
  /** Removes an applied gift voucher. */
  REMOVE = 'remove',
  NONE = 'none',
}

export enum PaymentModeType {
  PAY_NOW = 'PAY_NOW',
  PAY_AT_HOTEL = 'PAY_AT_HOTEL',
  PART_PAY = 'PART_PAYMENT',
}

export enum PDPBottomSheetType {
  AMENITIES = 'Amenities',
  HOTEL_POLICY = 'hotelPolicy',
  ABOUT_HOTEL = 'AboutHotels',
  ADD_ROOMS = 'AddRooms',
  PRICE_BREAKUP = 'PriceBreakup',
  NONE = '',
}

/** Colours of the initials on review cards, used in turn. */
export enum CharacterStyleEnum {
  GREEN,
  DARK_BLUE,
  LIGHT_BLUE,
  RED,
  TEAL,
}

export enum UserInteractionEventsActions {
  READ_ALL_REVIEWS_CLICKED = 'Read All Reviews Clicked',
  READ_FULL_REVIEW_CLICKED = 'Read Full Review Clicked',
  WATCH_VIDEO_THUMBNAIL_CLICKED = 'Watch Video Thumbnail Clicked',
  REVIEW_COUNT_CLICKED = 'Review Count Clicked',
  VIDEO_COUNT_CLICKED = 'Video Count Clicked',
  READ_MORE_REVIEWS_CLICKED = 'Read More Reviews Clicked',
}
