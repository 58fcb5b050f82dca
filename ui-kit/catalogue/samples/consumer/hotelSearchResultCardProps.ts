import { type ComponentProps } from 'react';
import { type ConsumerHotelSearchResultCard } from '../../../consumer-app/hotel-card/ConsumerHotelSearchResultCard';
import { writes, writesWith } from '../../log';
import { picture } from '../../pictures';

const paths = Array.from({ length: 19 }, (_, index) => `hotel/50179/${index + 1}.svg`);

/** The card does not show this title. */
const secondaryPersuasion = {
  propertyTag: 'PEOPLE_LOOKING',
  title: 'PEOPLE LOOKING',
  text: '3 people looking right now',
};

export const hotelSearchResultCardProps: ComponentProps<typeof ConsumerHotelSearchResultCard> = {
  data: {
    id: 50179,
    soldOut: false,
    soldOutInterjected: true,
    imageUrl: picture('hotel/50179/0'),
    // The server sends some pictures twice; the card shows each of them once.
    images: {
      baseUrl: '/pictures/',
      list: [...paths.slice(0, 11), ...paths.slice(0, 11), ...paths.slice(11)],
    },
    name: 'Tarvilo Amrai House',
    address: '7 Mango Lane, Green Park, New Delhi',
    city: 'New Delhi',
    url: '/hotels-in-new-delhi/tarvilo-amrai-house.html',
    rating: { rating: 4.5, reviewCount: 199, color: '#1AAE72' },
    location: { locality: 'Green Park', distance: '1.9Km from AIIMS Hospital' },
    admissionInfo: ['Free Cancellation', 'Pay @ Hotel', 'Couple Friendly'],
    price: 2850,
    rackPrice: 5000,
    preAppliedDiscount: 43,
    priceMsg: 'price/night (Ex GST)',
    pointsMsg: 'Get 142+ Vera dedired',
    primaryPersuasion: { propertyTag: 'POPULAR', title: 'Popular', text: 'Booked 2h ago' },
    secondaryPersuasion,
    brandType: 'Tarvmont',
  },
  imageDimension: ':w-450',
  isLoggedIn: false,
  membersDiscount: 10,
  formattedCheckinDate: '15 May',
  onPress: () => {},
  runOnGalleryScroll: writes('swiping'),
  toggleBrandModal: writesWith(),
  loginPressed: writes('login Pressed'),
};
