import { type Dispatch } from '@reduxjs/toolkit';
import { FromScreen } from '#/state/property/constants';
import { selectLastSearchedData } from '#/state/search/selectors';
import { updateLastSearchData, updateSearchCardData } from '#/state/search/slice';
import { store } from '#/state/store/storeRef';
import { decodeUrlObjectKey } from '#/lib/utils/query';
import { decodeLinkValue } from './decodeLinkValue';
import { readStay } from './linkStay';
import { openHotel } from './openHotel';
import { type LinkQuery } from './routes';

/** Opens "hotels-in-<city>/<hotel>.html". Throws on broken encoding, before anything has changed. */
export function openPropertyLink(path: string, query: LinkQuery, dispatch: Dispatch) {
  const stay = readStay(query);
  const { checkIn, checkOut, guests } = stay;
  const decoded = decodeUrlObjectKey(query);
  const occupancy = readList(decoded['occupancy[]']);
  const [city = '', hotel = ''] = path.split('/');
  const [hotelName = ''] = hotel.split('.');
  const itemData = {
    checkIn,
    checkOut,
    guests,
    couponCode: decodeLinkValue(query.couponCode),
    utm_medium: decodeLinkValue(query.utm_medium),
    utm_source: decodeLinkValue(query.utm_source),
    rooms: decodeLinkValue(query.rooms),
    orderId: decodeLinkValue(query.orderId),
    city: city.replace('hotels-in-', ''),
    hotelName,
    name: hotelName,
    'occupancy[]': occupancy,
    'ratePlan[]': readList(decoded['ratePlan[]']),
    'roomType[]': readList(decoded['roomType[]']),
  };

  const search = { ...stay, guests: countGuests(occupancy) || guests };
  dispatch(updateLastSearchData({ ...selectLastSearchedData(store.getState()), ...search }));
  dispatch(updateSearchCardData(search));
  const params = { ...query, checkIn, checkOut, guests, link: `/${path}` };
  openHotel(
    { from: FromScreen.DEEPLINK, itemData, extraData: {} },
    { ...params, isComingFromDeepLink: true },
  );
}

function readList(value?: string) {
  return value ? value.split(',').map(decodeURIComponent) : undefined;
}

function countGuests(occupancy: string[] = []) {
  return occupancy.reduce((sum, guests) => sum + (parseInt(guests, 10) || 0), 0);
}
