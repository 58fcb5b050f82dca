import { Utils } from '#/core/constants';
import { openHotel } from '#/core/navigation';
import { decodeLinkValue } from '#/core/navigation/decodeLinkValue';
import { FromScreen } from '#/state/property/constants';
import { readHotelPath } from '#/state/property/searchedHotel';
import { type HotelSearchResult } from '#/state/search/types';

/** Opens the page of a hotel with the deal's coupon, which stands in the link of the hotel. */
export function openDealHotel({ imageUrl, name, address, id, url }: HotelSearchResult) {
  const { couponCode = '' } = Utils.queryStringToObject(url);
  const itemData = {
    imageUrl,
    name,
    address,
    id,
    url,
    ...readHotelPath(url),
    link: url,
    couponCode: decodeLinkValue(couponCode),
  };
  openHotel({ itemData, from: FromScreen.DEALS, extraData: {} });
}
