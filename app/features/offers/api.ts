import { NetworkLayer } from '@tarvilo/base';
import { fit, needed } from '#/lib/api/fit';
import { Urls } from '#/lib/api/urls';

export const OfferAPI = {
  /** Each section reads its own record with care. */
  fetchOffersData: async () =>
    fit({ data: needed({}) }, await NetworkLayer.get({ service: Urls.fetchOffersData })),
};
