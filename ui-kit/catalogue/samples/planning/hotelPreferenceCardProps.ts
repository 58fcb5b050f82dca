import { type ComponentProps } from 'react';
import { type HotelPreferenceCard } from '../../../planning/hotels/HotelPreferenceCard';
import { filler } from '../../filler';
import { writes, writesWith } from '../../log';
import { picture } from '../../pictures';

export const hotelPreferenceCardProps: ComponentProps<typeof HotelPreferenceCard> = {
  offline: false,
  item: {
    preferenceText: 'Jorneva preferred',
    hotelImages: Array<string>(4).fill(picture('hotel/12/0')),
    starRating: 2,
    hotelName: 'Harbour Court',
    hotelAddress: `14 Mill Lane, Lower Harbour Road, Mumbai ${filler(60)}`,
    ratingScore: 4.1,
    reviewsCount: '4.5/5 (134 reviews)',
    colleaguesCount: 12,
    colleaguesRatingAvg: 4.2,
    mealTypeText: 'Free breakfast',
    cancellationText: 'Free cancellation before 12 Nov',
    cost: '₹2603',
    gstIncluded: true,
    googleMapUrl: 'https://maps.example.com/harbour-court',
    preference: 5,
    disablePref: true,
  },
  onTapToSetPreferences: writes('preferences tapped'),
  onViewMapPress: writesWith(),
  onCardPress: writes('Card pressed'),
};
