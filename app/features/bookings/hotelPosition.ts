import { type BookingDetail } from '#/state/booking/types';

/**
 * Returns "latitude,longitude". Returns undefined if the server has sent 0, because it does not
 * have the position.
 */
export const getHotelPosition = ({ hotelLat = 0, hotelLong = 0 }: BookingDetail) =>
  hotelLat > 0 && hotelLong > 0 ? `${hotelLat},${hotelLong}` : undefined;
