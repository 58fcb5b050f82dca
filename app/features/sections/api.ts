/*
 * Posts an email address to the subscription service and passes the answer through `fit`, which
 * expects a text `message`.
 */
import { NetworkLayer } from '@tarvilo/base';
import { fit, text } from '#/lib/api/fit';
import { Urls } from '#/lib/api/urls';

export const SubscribeDealAPI = {
  subscribeDeals: async (email: string) =>
    fit(
      { message: text },
      await NetworkLayer.post({ service: Urls.subscribeDeals, data: { email } }),
    ),
};
