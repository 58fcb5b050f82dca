import { type Dispatch } from '@reduxjs/toolkit';
import { FromScreen } from '#/state/property/constants';
import { selectLastSearchedData } from '#/state/search/selectors';
import { updateLastSearchData, updateSearchCardData } from '#/state/search/slice';
import { store } from '#/state/store/storeRef';
import { getFormattedDisplayDate } from '#/lib/utils/dates';
import { decodeUrlObjectKey } from '#/lib/utils/query';
import { readStay } from './linkStay';
import { openHotel } from './openHotel';
import { type LinkQuery } from './routes';

/** Opens "hotels-in-<city>/<hotel>.html". Throws on broken encoding, before anything has changed. */
export function openPropertyLink(path: string, query: LinkQuery, dispatch: Dispatch) {
  const { checkIn, checkOut, guests } = readStay(query);
  const decoded = decodeUrlObjectKey(query);
  const occupancy = readList(decoded['occupancy[]']);
  const [city = '', hotel = ''] = path.split('/');
  const [hotelName = ''] = hotel.split('.');
  const itemData = {
    checkIn,
    checkOut,
    guests,
    couponCode: query.couponCode,
    utm_medium: query.utm_medium,
    utm_source: query.utm_source,
    rooms: query.rooms,
    orderId: query.orderId,
    city: city.replace('hotels-in-', ''),
    hotelName,
    name: hotelName,
    'occupancy[]': occupancy,
    'ratePlan[]': readList(decoded['ratePlan[]']),
    'roomType[]': readList(decoded['roomType[]']),
  };

  const stay = { checkIn, checkOut, guests: countGuests(occupancy) || guests };
  dispatch(updateLastSearchData({ ...selectLastSearchedData(store.getState()), ...stay }));
  dispatch(updateSearchCardData({ ...stay, ...getFormattedDisplayDate(checkIn, checkOut) }));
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
