import { NetworkLayer } from '@tarvilo/base';
import { fit, needed } from '#/lib/api/fit';
import { Urls } from '#/lib/api/urls';

export const OfferAPI = {
  /** Checks only that the answer has sections, because each section checks its own data. */
  async fetchOffersData() {
    const answer = await NetworkLayer.get({ service: Urls.fetchOffersData });
    const { data } = fit({ data: needed({}) }, answer);
    if (Object.keys(data).length === 0) throw new Error('The page has no sections');
    return { data };
  },
};
