import { NetworkLayer } from '@tarvilo/base';
import { Urls } from '#/lib/api/urls';
import { type PaymentOffer } from '#/state/property/types';

export interface PaymentOfferCategory {
  title: string;
  subTitle?: string;
  coupons: Record<string, PaymentOffer>;
}

export const OfferApi = {
  fetchOffers: (orderId = ''): Promise<{ data: Record<string, PaymentOfferCategory> }> =>
    NetworkLayer.get({ service: Urls.getOffers + encodeURIComponent(orderId) }),
};
