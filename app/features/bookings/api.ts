import { NetworkLayer } from '@tarvilo/base';
import { Utils } from '#/core/constants';
import { Urls } from '#/lib/api/urls';
import { type BookingListTab } from '#/state/booking/constants';
import { type BookingDetail } from '#/state/booking/types';

interface Cancellation {
  orderNo: string;
  cancelReason: string;
  cancelReasonText: string;
}

export const BookingAPI = {
  async fetchBookingData(query: { tab: BookingListTab; page: number; limit: number }) {
    const service = Urls.getBookingList(query);
    const { data } = await NetworkLayer.get<{ data?: { bookings?: BookingDetail[] } }>({ service });
    return data;
  },

  async fetchBookingDetails(orderNo: string) {
    const service = Urls.getBookingDetails + encodeURIComponent(orderNo);
    const { data } = await NetworkLayer.get<{ data?: BookingDetail }>({ service });
    return { data: data && fetchBookingDetailsMapper(data) };
  },

  cancelBooking({ orderNo, cancelReason, cancelReasonText }: Cancellation) {
    const query = Utils.encodeValues({ orderNo, cancelReason, cancelReasonText });
    return NetworkLayer.get<{ success?: boolean }>({ service: Urls.cancelBooking(query) });
  },
};

function fetchBookingDetailsMapper(booking: BookingDetail): BookingDetail {
  const { points_to_credit: credits } = booking;
  if (!credits?.message) return booking;
  const message = credits.message.replaceAll('<span>', '');
  return { ...booking, points_to_credit: { ...credits, message } };
}
