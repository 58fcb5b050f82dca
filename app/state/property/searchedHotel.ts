import { type HotelSearchResult, type SearchCardRecord } from '../search/types';
import { FromScreen } from './constants';
import { type PdpStackEntry } from './types';

/** What the page of a hotel needs that was picked in the place search. */
export function getSearchedHotel({ data }: Pick<SearchCardRecord, 'data'>): PdpStackEntry {
  const { description, turl } = data ?? {};
  const itemData = { name: description, url: turl, ...readHotelPath(turl) };
  return { itemData, from: FromScreen.SEARCH, extraData: {} };
}

/** What it needs of a hotel that was picked from a list. */
export const getListedHotel = ({ address, id, imageUrl, name, url }: HotelSearchResult) => ({
  address,
  id,
  imageUrl,
  name,
  url,
  link: url,
  ...readHotelPath(url),
});

/** The city and the hotel as they stand in "/hotels-in-<city>/<hotel>.html". */
export function readHotelPath(path = '') {
  const [, city = '', hotel = ''] = path.split('/');
  const [hotelName = ''] = hotel.split('.');
  return { city: city.replace('hotels-in-', ''), hotelName };
}
