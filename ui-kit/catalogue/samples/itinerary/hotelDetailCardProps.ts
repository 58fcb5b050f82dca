import { type ComponentProps } from 'react';
import { type HotelDetailCard } from '../../../itinerary/hotel/HotelDetailCard';
import { Color } from '../../../theme/color';
import { cancel, newJoiner, onSubTripInfoPress, policyTexts } from '../../legs';
import { writes, writesWith } from '../../log';
import { picture } from '../../pictures';

export const hotelDetailCardProps: ComponentProps<typeof HotelDetailCard> = {
  item: {
    bookingId: 'QHS12E',
    hotelName: 'Tarvilo Harbour House, Mumbai',
    address:
      '12 Lighthouse Lane, behind the old customs house, Harbour Road North, Mumbai 400001, Maharashtra',
    checkIn: { date: 'Tue, 22 Jun', time: '1PM' },
    checkOut: { date: 'Fri, 25 Jun', time: '11AM' },
    bookingStatus: {
      key: 'CONFIRMED',
      value: 'Confirmed',
      bgColor: `${Color.DARK_SEA_FOAM}1a`,
      textColor: Color.DARK_SEA_FOAM,
    },
    noOfRooms: 1,
    inclusions: Array.from({ length: 6 }, () => ({
      icon: picture('icon/breakfast'),
      text: 'Room with breakfast and dinner',
    })),
    travellers: ['Asha Verma', 'Ravi Menon', 'Kabir Rao'].map((fullName, index) => ({
      fullName,
      ...newJoiner,
      isPrimary: index !== 1,
    })),
    paymentStatus: { statusText: 'Payment pending', color: Color.MANGO },
    actions: [
      { type: 'MODIFY', name: 'Modify' },
      cancel,
      { type: 'DIRECTION' },
      { type: 'SUPPORT' },
    ],
    reduceOpacity: true,
    enableViewMoreButton: true,
  },
  outOfPolicyReasons: policyTexts,
  isGuestEnabled: true,
  onActionPress: writesWith(),
  onMainImagePress: writes('image press'),
  onViewMorePress: writes('test'),
  onSubTripInfoPress,
};
