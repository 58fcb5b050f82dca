import { type ComponentProps } from 'react';
import { type HotelSearchResultCard } from '../../../planning/hotels/HotelSearchResultCard';
import { writes } from '../../log';
import { picture } from '../../pictures';

const picturesOf = (hotel: number, count: number) =>
  Array.from({ length: count }, (_, index) => picture(`hotel/${hotel}/${index}`));

export const hotelSearchResultCardProps: ComponentProps<typeof HotelSearchResultCard> = {
  showLoader: false,
  item: {
    hotelImages: [
      picture('hotel/7/0'),
      ...picturesOf(12, 3),
      ...picturesOf(21, 35),
      ...picturesOf(30, 4),
    ],
    rateLabel: 'Contracted Rate',
    starRating: 5,
    preferenceText: 'Recommended',
    hotelName: 'Harbour Court',
    landmarkDistance: '550m from metro station',
    ratingScore: 4.5,
    reviewsCount: '134 reviews',
    colleaguesCount: 5,
    colleaguesRatingAvg: 4.2,
    cancellationText: 'Free cancellation before 12 Nov',
    cost: '₹2603',
    gstIncluded: true,
    isOutOfPolicy: true,
    isSoldOut: false,
  },
  onCardPress: writes('Card pressed'),
};
