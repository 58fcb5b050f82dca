import { NetworkLayer } from '@tarvilo/base';
import { Utils } from '#/core/constants';
import { Urls } from '#/lib/api/urls';
import { type DealPage } from './types';

export const OfferSrpAPI = {
  async fetchOfferSrpData(query: Record<string, unknown>) {
    const parameters = Utils.encodeValues({ ...query, pageType: 'deal' });
    const service = Utils.generateURL(Urls.offerSrp, parameters);
    const { data } = await NetworkLayer.get<{ data: DealPage }>({ service });
    return data;
  },
};
