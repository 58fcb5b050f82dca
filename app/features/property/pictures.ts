import { Utils } from '#/core/constants';
import { type PropertyDetailsData } from '#/state/property/types';
import { type SearchCardRecord } from '#/state/search/types';

/** URLs of all pictures, category by category. */
export function getHotelImages(images: PropertyDetailsData['images'] = {}) {
  return Object.values(images).flatMap(({ baseUrl, images: pictures }) =>
    pictures.map(({ url }) => baseUrl + url),
  );
}

interface SharedStay {
  propertyId?: number;
  couponCode?: string;
  search: SearchCardRecord;
}

/** Link to the hotel, with the dates and number of guests of the search. */
export function getShareLink(share: string, { propertyId, couponCode, search }: SharedStay) {
  return Utils.generateURL(Utils.pathFromQueryString(share), {
    utm_campaign: propertyId,
    guests: search.guests,
    checkIn: search.checkIn,
    checkOut: search.checkOut,
    couponCode,
    utm_source: 'share_pdp',
    utm_medium: 'app',
  });
}
