import { type ComponentProps } from 'react';
import { type TripCarousel } from '../../../approvals/home/TripCarousel';
import { writesWith } from '../../log';
import { legsOfEachKind } from '../../trips';

const trip = {
  title: 'Team meeting in Pune',
  tripStartDate: 'Thu, 02 Jan',
  tripEndDate: 'Mon, 06 Jan',
  subTripsIcon: legsOfEachKind,
  travellers: ['Asha Verma', 'Ravi Menon', 'Meera Joshi', 'Dev Kapoor', 'Kabir Nair'],
};

export const tripCarouselProps: ComponentProps<typeof TripCarousel> = {
  title: 'Upcoming trips',
  trips: [
    { ...trip, masterTripId: 'TPZSMYAL', isProcessing: true },
    { ...trip, masterTripId: 'TPZSMYAM' },
    { ...trip, masterTripId: 'TPZSMYAN', isProcessing: true },
  ],
  onCardPress: writesWith('item'),
};
