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

/** Price requests contain this code if the guest has no coupon. */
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
  /** If undefined, the hotel chooses the rooms. */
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

/** The requests of a hotel's page. Callers must show a message if a request fails. */
export const PpdApi = {
  /** Loads a hotel by its web address. */
  async getPropertyDetailData(parameters: PropertyRequestItem) {
    const query = { city: parameters.city, property: parameters.hotelName, ...parameters };
    const service = withQuery(Urls.propertyDetails, query);
    const answer = fit({ data: needed(propertyFacts) }, await NetworkLayer.get({ service }));
    return answer as Reply<PropertyDetailsData>;
  },

  /** The first price of a stay. */
  getAvailabilityAndPrice: (request: FirstPriceRequest) => fetchPrice(removeEmptyKeys(request)),

  /** Loads the price after a change of rooms, dates, codes or credits. */
  patchCheckoutDetail: ({ voucherCode: giftVoucher = '', ...stay }: NextPriceRequest) =>
    fetchPrice({ ...stay, giftVoucher }),

  /** Creates an order for the payment gateway, or the booking itself if it is paid at the hotel. */
  getRazorPayOrderId: <Order>(data: object) =>
    NetworkLayer.post<Reply<Order>>({
      service: Urls.getRazorPayOrderId,
      data,
      options: idempotencyOptions(),
    }),

  /** Makes the server send the one-time password that the guest needs to book without paying. */
  payAtHotel: async (data: object) =>
    fit({ message: text }, await NetworkLayer.post({ service: Urls.payAtHotel, data })),
};
