import { type BookingDetail } from '#/state/booking/types';

/** "latitude,longitude", or undefined if the server does not know them and sends 0. */
export const getHotelPosition = ({ hotelLat = 0, hotelLong = 0 }: BookingDetail) =>
  hotelLat > 0 && hotelLong > 0 ? `${hotelLat},${hotelLong}` : undefined;
