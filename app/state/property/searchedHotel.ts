import { type HotelSearchResult, type SearchCardRecord } from '../search/types';
import { FromScreen } from './constants';
import { type PdpStackEntry } from './types';

/** The data with which the page of a hotel opens from the place search. */
export function getSearchedHotel({ data }: Pick<SearchCardRecord, 'data'>): PdpStackEntry {
  const { description, turl } = data ?? {};
  const itemData = { name: description, url: turl, ...readHotelPath(turl) };
  return { itemData, from: FromScreen.SEARCH, extraData: {} };
}

/** The data with which the page of a hotel opens from a list. */
export const getListedHotel = ({ address, id, imageUrl, name, url }: HotelSearchResult) => ({
  address,
  id,
  imageUrl,
  name,
  url,
  link: url,
  ...readHotelPath(url),
});

/** Reads city and hotel from a path such as "/hotels-in-<city>/<hotel>.html". */
export function readHotelPath(path = '') {
  const [, city = '', hotel = ''] = path.split('/');
  const [hotelName = ''] = hotel.split('.');
  return { city: city.replace('hotels-in-', ''), hotelName };
}
