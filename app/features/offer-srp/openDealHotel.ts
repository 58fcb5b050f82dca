import { Utils } from '#/core/constants';
import { openHotel } from '#/core/navigation';
import { decodeLinkValue } from '#/core/navigation/decodeLinkValue';
import { FromScreen } from '#/state/property/constants';
import { getListedHotel } from '#/state/property/searchedHotel';
import { type HotelSearchResult } from '#/state/search/types';

/**
 * Opens the page of a hotel and applies the deal's coupon. The hotel's link contains the coupon
 * code.
 */
export function openDealHotel(hotel: HotelSearchResult) {
  const { couponCode = '' } = Utils.queryStringToObject(hotel.url);
  const itemData = { ...getListedHotel(hotel), couponCode: decodeLinkValue(couponCode) };
  openHotel({ itemData, from: FromScreen.DEALS, extraData: {} });
}
