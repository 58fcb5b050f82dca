import { Toast } from '@tarvilo/base';
import { ERROR_CONSTANTS } from '#/core/constants';
import { openHotel } from '#/core/navigation';
import { type BookingDetail } from '#/state/booking/types';
import { FromScreen } from '#/state/property/constants';
import { readHotelPath } from '#/state/property/searchedHotel';

/** Opens the page of the hotel, so that the guest can book another stay there. */
export function openBookedHotel({ hotelAddress, hotelImage, hotelName, hotelUrl }: BookingDetail) {
  const path = readHotelPath(`/${hotelUrl}`);
  if (!path.city || !path.hotelName) {
    Toast.show(ERROR_CONSTANTS.TRY_AGAIN_LATER, true);
    return;
  }
  const itemData = {
    imageUrl: hotelImage,
    name: hotelName,
    address: hotelAddress,
    url: hotelUrl,
    ...path,
    link: hotelUrl,
  };
  openHotel({ itemData, from: FromScreen.BOOKING_DETAILS, extraData: {} });
}
