import { type BookingDetail } from '#/state/booking/types';

export const countGuests = ({ occupancy = [] }: Pick<BookingDetail, 'occupancy'>) =>
  occupancy.reduce<number>((sum, guests) => sum + Number(guests), 0);
