import { type BookingDetail } from '#/state/booking/types';

export const countGuests = ({ occupancy = [] }: Pick<BookingDetail, 'occupancy'>) =>
  occupancy.reduce((sum, guests) => sum + guests, 0);
