import { type Dispatch } from '@reduxjs/toolkit';
import { decodeUrlObjectKey, encodeValues, generateURL } from '#/lib/utils/query';
import { FromScreen } from '#/state/property/constants';
import { readHotelPath } from '#/state/property/searchedHotel';
import { selectShownHotel } from '#/state/property/selectors';
import { store } from '#/state/store/storeRef';
import { decodeLinkValue } from './decodeLinkValue';
import { readStay, showStay, getStayQuery } from './linkStay';
import { openHotel } from './openHotel';
import { type LinkQuery } from './routes';

/**
 * Opens the hotel page for a link such as "hotels-in-<city>/<hotel>.html". If the link's encoding
 * is broken, the function throws before it changes anything.
 */
export function openPropertyLink(path: string, query: LinkQuery, dispatch: Dispatch) {
  const stay = readStay(query);
  const { checkIn, checkOut, guests } = stay;
  const decoded = decodeUrlObjectKey(query);
  const occupancy = readList(decoded['occupancy[]']);
  const link = `/${path}`;
  const { city, hotelName } = readHotelPath(link);
  const itemData = {
    checkIn,
    checkOut,
    guests,
    couponCode: decodeLinkValue(query.couponCode),
    utm_medium: decodeLinkValue(query.utm_medium),
    utm_source: decodeLinkValue(query.utm_source),
    rooms: decodeLinkValue(query.rooms),
    orderId: decodeLinkValue(query.orderId),
    city,
    hotelName,
    name: hotelName,
    'occupancy[]': occupancy,
    'ratePlan[]': readList(decoded['ratePlan[]']),
    'roomType[]': readList(decoded['roomType[]']),
  };

  showStay(stay, occupancy, dispatch);
  const params = { ...query, checkIn, checkOut, guests, link };
  openHotel(
    { from: FromScreen.DEEPLINK, itemData, extraData: {} },
    { ...params, isComingFromDeepLink: true },
  );
}

function readList(value?: string) {
  return value ? value.split(',').map(decodeURIComponent) : undefined;
}

/** Returns the link to the hotel page on top. */
export function getPropertyLink() {
  const { city, hotelName, couponCode } = selectShownHotel(store.getState())?.itemData ?? {};
  const query = encodeValues({ ...getStayQuery(), couponCode });
  return generateURL(`hotels-in-${city}/${hotelName}.html`, query);
}
