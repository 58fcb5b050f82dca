import { NetworkLayer } from '@tarvilo/base';
import { fit, needed, text } from '#/lib/api/fit';
import { idempotencyOptions } from '#/lib/api/idempotencyOptions';
import { Urls } from '#/lib/api/urls';
import { withQuery } from '#/lib/utils/query';
import { type RequestedRoom } from '#/lib/utils/roomTypeMeta';
import { removeEmptyKeys } from '#/lib/utils/values';
import {
  type PropertyDetailsData,
  propertyFacts,
  propertyPrice,
  type PropertyRequestItem,
} from './types';

/** What a price request carries while the guest has no coupon. */
const NO_COUPON = 'XYMGPFUO';

interface Reply<Data> {
  data: Data;
}

interface PricedStay {
  propertyId?: number;
  checkIn?: string;
  checkOut?: string;
  guests?: number | string | null;
  couponCode?: string;
  pointsApplied: boolean;
  /** Without it the hotel chooses the rooms. */
  roomTypeMeta?: RequestedRoom[];
}

interface FirstPriceRequest extends PricedStay {
  utm_source?: string;
  utm_medium?: string;
}

interface NextPriceRequest extends PricedStay {
  voucherCode?: string;
  userId?: number | string;
}

async function fetchPrice(request: PricedStay & { giftVoucher?: string }) {
  const data = {
    ...request,
    couponCode: request.couponCode || NO_COUPON,
    redeemedPoints: Number(request.pointsApplied),
  };
  const answer = await NetworkLayer.post({ service: Urls.checkoutDetails, data });
  return fit({ data: needed(propertyPrice) }, answer);
}

/** The calls of a hotel's page. What fails is for the caller to tell. */
export const PpdApi = {
  /** The hotel itself, found by its web address. */
  async getPropertyDetailData(parameters: PropertyRequestItem) {
    const query = { city: parameters.city, property: parameters.hotelName, ...parameters };
    const service = withQuery(Urls.propertyDetails, query);
    const answer = fit({ data: needed(propertyFacts) }, await NetworkLayer.get({ service }));
    return answer as Reply<PropertyDetailsData>;
  },

  /** The first price of a stay. */
  getAvailabilityAndPrice: (request: FirstPriceRequest) => fetchPrice(removeEmptyKeys(request)),

  /** The price after a change of whatever makes it. */
  patchCheckoutDetail: ({ voucherCode: giftVoucher = '', ...stay }: NextPriceRequest) =>
    fetchPrice({ ...stay, giftVoucher }),

  /** An order for the payment gateway, or the booking itself when it is paid at the hotel. */
  getRazorPayOrderId: <Order>(data: object) =>
    NetworkLayer.post<Reply<Order>>({
      service: Urls.getRazorPayOrderId,
      data,
      options: idempotencyOptions(),
    }),

  /** Sends the one-time password that a booking without payment asks for. */
  payAtHotel: async (data: object) =>
    fit({ message: text }, await NetworkLayer.post({ service: Urls.payAtHotel, data })),
};
