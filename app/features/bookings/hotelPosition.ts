import { type BookingDetail } from '#/state/booking/types';

/** Latitude and longitude. The server writes 0 for a place that it doesn't know. */
export const getHotelPosition = ({ hotelLat = 0, hotelLong = 0 }: BookingDetail) =>
  hotelLat > 0 && hotelLong > 0 ? `${hotelLat},${hotelLong}` : undefined;
