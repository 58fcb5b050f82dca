/*
 * Subtracts the rooms that bookings take during a stay. The result is a changed copy, so the hotel
 * passed in keeps its own numbers.
 */
import { dayAfter, type Hotel, nightsOf, type RoomType, type Stay, sum } from '../world';
import { type Booking } from './bookings';

/** The hotel with the rooms that are still free after the given bookings. */
export function withRoomsLeft(
  hotel: Hotel,
  stay: Pick<Stay, 'checkIn' | 'checkOut'>,
  bookings: Booking[],
): Hotel {
  const here = bookings.filter((one) => one.hotel.id === hotel.id && !one.isCancelled);
  if (here.length === 0) return hotel;

  const nights = Array.from({ length: nightsOf(stay) }, (_, index) =>
    dayAfter(stay.checkIn, index),
  );
  // The day of check-out is not a booked night: a stay from the 3rd to the 5th takes the nights of
  // the 3rd and the 4th.
  const bookedFor = (night: Date) =>
    here
      .filter((one) => one.stay.checkIn <= night && night < one.stay.checkOut)
      .flatMap(({ rooms }) => rooms.map(({ type }) => type.id));
  const taken = nights.map(bookedFor);
  const withoutTaken = (type: RoomType): RoomType => {
    const counts = taken.map((ids) => ids.filter((id) => id === type.id).length);
    // The fullest night decides: with 5 free rooms and 2, 3 and 1 booked on three nights, 5 - 3 =
    // 2 are left. The stay needs at least one night, as `Math.max` of nothing is -Infinity.
    return { ...type, freeRooms: type.freeRooms - Math.max(...counts) };
  };

  const [first, ...others] = hotel.roomTypes;
  const roomTypes: Hotel['roomTypes'] = [withoutTaken(first), ...others.map(withoutTaken)];
  return { ...hotel, roomTypes, freeRooms: sum(roomTypes.map(({ freeRooms }) => freeRooms)) };
}
