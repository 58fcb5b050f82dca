import { Utils } from '#/core/constants';
import { CONSTANTS } from '#/state/booking/constants';
import { hasEnded } from '#/state/booking/slice';
import { type BookingDetail } from '#/state/booking/types';

type FooterAction = 'pay' | 'leave' | 'searchHotels' | 'searchNearby' | 'bookAgain';

/** Returns the label and the action of the button below a booking. */
export function getFooterButtonText(booking: BookingDetail): {
  label: string;
  action: FooterAction;
} {
  const { hotelLat, hotelLong, hotelStatus } = booking;
  const due = booking.paymentLinks?.[0]?.amount ?? 0;
  const isOpen = !hasEnded(booking);
  const isHotelGone = hotelStatus === 0;

  const offers: [applies: boolean, label: string, action: FooterAction][] = [
    [isOpen && due > 0, getPayLabel(booking, due), 'pay'],
    [isOpen, CONSTANTS.DONE, 'leave'],
    [isHotelGone && (hotelLat === 0 || hotelLong === 0), CONSTANTS.SEARCH_HOTELS, 'searchHotels'],
    [isHotelGone && !!booking.hotelCityUrl, CONSTANTS.SEARCH_HOTELS_NEARBY, 'searchNearby'],
    [isHotelGone, CONSTANTS.DONE, 'leave'],
  ];
  const [, label, action] = offers.find(([applies]) => applies) ?? [];
  return label && action ? { label, action } : { label: CONSTANTS.BOOK_AGAIN, action: 'bookAgain' };
}

function getPayLabel({ bookingType }: BookingDetail, due: number) {
  const label = bookingType === 0 ? CONSTANTS.PAY_TO_CONFIRM : CONSTANTS.PROCEED_TO_PAY;
  return `${label}  |  ₹${Utils.convertPriceToLocaleString(Math.ceil(due))}`;
}
