import { NetworkLayer } from '@tarvilo/base';
import { Utils } from '#/core/constants';
import { Urls } from '#/lib/api/urls';
import { type BookingConfirmationDetail } from './types';

interface WhatsAppStatus {
  optInStatus: boolean;
  optOutStatus: boolean;
}

const get = <Data>(path: string, bookingId: string) =>
  NetworkLayer.get<{ data?: Data }>({
    service: Utils.generateURL(path, Utils.encodeValues({ bookingId })),
  });

export const BookingConfirmationAPI = {
  /** What is paid at the hotel is found without signing in. */
  getBookingDetails: (bookingId: string, isLoggedIn: boolean, isPayAtHotel: boolean) =>
    get<BookingConfirmationDetail>(Urls.bookingConfirmation(isPayAtHotel, isLoggedIn), bookingId),

  checkTravellerWhatsAppStatus: (bookingId: string) =>
    get<WhatsAppStatus>(Urls.whatsappOptStatus, bookingId),
};
