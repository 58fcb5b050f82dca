import { NetworkLayer } from '@tarvilo/base';
import { Urls } from '#/lib/api/urls';

export const SubscribeDealAPI = {
  subscribeDeals: (email: string) =>
    NetworkLayer.post<{ message?: string }>({ service: Urls.subscribeDeals, data: { email } }),
};
