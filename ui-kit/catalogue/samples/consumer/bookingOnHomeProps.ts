import { type ComponentProps } from 'react';
import { type BookingOnHome } from '../../../consumer-app/home/BookingOnHome';
import { writesWith } from '../../log';

const action = (
  type: 'MAP_LINK' | 'PART_PAYMENT',
  name: string,
  path: string,
  bookingId: string,
) => ({
  type,
  name,
  endpoint: `consumer/v1/android/user/booking/${path}?bookingId=${bookingId}`,
});

export const bookingOnHomeProps: ComponentProps<typeof BookingOnHome> = {
  containerStyle: { paddingVertical: 16 },
  booking: {
    title: 'Your Trips',
    data: ['QHS12E', 'LKP90A', 'MZD34T', 'BVC77R', 'TRW58N', 'PXG21K'].map((bookingId, index) => {
      const isInDelhi = index === 0 || index === 4;
      const isUnpaid = index === 5;
      return {
        bookingId,
        property: isInDelhi ? 'Tarvilo Amrai House' : 'Tarvmont Palace View',
        displayCheckIn: '',
        displayCheckOut: '',
        city: isInDelhi ? 'New Delhi' : 'Jaipur',
        paymentMode: isUnpaid ? 'Pay @ Hotel' : undefined,
        actions: [
          ...(isUnpaid
            ? [action('PART_PAYMENT', 'Pay ₹577 *', 'payment/partial/link', bookingId)]
            : []),
          action('MAP_LINK', 'Get Directions', 'property/mapurl', bookingId),
        ],
      };
    }),
  },
  _bookingCtaCallback: writesWith('booking callback'),
};
