import { NetworkLayer } from '@tarvilo/base';
import { Utils } from '#/core/constants';
import { fit, needed } from '#/lib/api/fit';
import { Urls } from '#/lib/api/urls';
import { type BookingListTab } from '#/state/booking/constants';
import { booking, type BookingDetail } from '#/state/booking/types';

interface Cancellation {
  orderNo: string;
  cancelReason: string;
  cancelReasonText: string;
}

export const BookingAPI = {
  async fetchBookingData(query: { tab: BookingListTab; page: number; limit: number }) {
    const service = Urls.getBookingList(query);
    // `needed` rejects an answer without a list. Otherwise the guest would read that they have no
    // bookings.
    const answer = { data: { bookings: needed([booking]) } };
    return fit(answer, await NetworkLayer.get({ service })).data;
  },

  async fetchBookingDetails(orderNo: string) {
    const service = Urls.getBookingDetails + encodeURIComponent(orderNo);
    const { data } = fit({ data: needed(booking) }, await NetworkLayer.get({ service }));
    return { data: fetchBookingDetailsMapper(data) };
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
