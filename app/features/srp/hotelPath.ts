/** The city and the hotel as they stand in "/hotels-in-<city>/<hotel>.html". */
export function readHotelPath(path = '') {
  const [, city = '', hotel = ''] = path.split('/');
  const [hotelName = ''] = hotel.split('.');
  return { city: city.replace('hotels-in-', ''), hotelName };
}
