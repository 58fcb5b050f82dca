import { NetworkLayer } from '@tarvilo/base';
import { byKey, fit, type Fitted, maybe, text } from '#/lib/api/fit';
import { Urls } from '#/lib/api/urls';
import { paymentOffer } from '#/state/property/types';

const category = { title: text, subTitle: maybe(text), coupons: byKey(paymentOffer) };
export type PaymentOfferCategory = Fitted<typeof category>;

export const OfferApi = {
  async fetchOffers(orderId = '') {
    const service = Urls.getOffers + encodeURIComponent(orderId);
    return fit({ data: byKey(category) }, await NetworkLayer.get({ service }));
  },
};
