/*
 * Requests one page of a deal and checks the answer twice: first against the shape common to all
 * deals, then against the contents its own template needs.
 */
import { NetworkLayer } from '@tarvilo/base';
import { Utils } from '#/core/constants';
import { fit, needed } from '#/lib/api/fit';
import { Urls } from '#/lib/api/urls';
import { dealContents, dealPage } from './types';

export const OfferSrpAPI = {
  async fetchOfferSrpData(query: Record<string, unknown>) {
    const service = Utils.withQuery(Urls.offerSrp, { ...query, pageType: 'deal' });
    const answer = await NetworkLayer.get({ service });
    const { data } = fit({ data: needed(dealPage) }, answer);
    fit({ data: dealContents[data.dealTemplate] }, answer);
    return data;
  },
};
