import { NetworkLayer } from '@tarvilo/base';
import { Utils } from '#/core/constants';
import { fit, needed } from '#/lib/api/fit';
import { Urls } from '#/lib/api/urls';
import { confirmation, whatsAppStatus } from './types';

const get = (path: string, bookingId: string) =>
  NetworkLayer.get({ service: Utils.withQuery(path, { bookingId }) });

export const BookingConfirmationAPI = {
  /** Bookings that are paid at the hotel can be loaded without signing in. */
  async getBookingDetails(bookingId: string, isLoggedIn: boolean, isPayAtHotel: boolean) {
    const path = Urls.bookingConfirmation(isPayAtHotel, isLoggedIn);
    return fit({ data: needed(confirmation) }, await get(path, bookingId));
  },

  checkTravellerWhatsAppStatus: async (bookingId: string) =>
    fit({ data: whatsAppStatus }, await get(Urls.whatsappOptStatus, bookingId)),
};
