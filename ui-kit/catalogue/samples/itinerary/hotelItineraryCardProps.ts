import { type ComponentProps } from 'react';
import { type HotelItineraryCard } from '../../../itinerary/hotel/HotelItineraryCard';
import { cancel, onSubTripInfoPress, policyTexts, remarks, viewRemarks } from '../../legs';
import { writes } from '../../log';

const stay = {
  checkIn: { date: '8', month: 'Oct', year: '22' },
  checkOut: { date: '29', month: 'Nov', year: '22' },
  title: 'Tarvilo Banyan Court',
  location: 'Lotus Gardens, New Delhi',
  roomTypeName: 'Deluxe room',
  ratePlanName: 'Room with breakfast and meals',
  gstIncluded: false,
  isOutOfPolicy: true,
  isPriceFetched: true,
};

export const hotelItineraryCardProps: ComponentProps<typeof HotelItineraryCard> = {
  status: {
    key: 'APPROVAL_PENDING',
    value: 'Approval pending',
    textColor: '#d65656',
    bgColor: '#d656561a',
  },
  showPreBookingCard: false,
  showConfirmedStatus: false,
  hideChevron: true,
  tripRequest: { ...stay, price: '₹3600', isSoldOut: true },
  bookingDetails: {
    ...stay,
    checkInTime: '1AM',
    price: '₹3620',
    bookingId: 'AZCD123',
    isSoldOut: false,
  },
  modificationCharges: '₹300',
  remarks,
  actionsDisabled: false,
  actions: [{ type: 'MODIFY', name: 'Modify', disabled: true }, cancel, viewRemarks],
  hideIcon: false,
  showLine: true,
  showInfo: true,
  reduceOpacity: false,
  notificationText: "You've sent a modification request",
  outOfPolicyReasons: policyTexts,
  onActionPress: writes('Action Pressed'),
  onCardPress: writes('Card Pressed'),
  onSubTripInfoPress,
};
