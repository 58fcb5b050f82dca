import { NetworkLayer } from '@tarvilo/base';
import { Utils } from '#/core/constants';
import { fit, type Fitted, needed } from '#/lib/api/fit';
import { idempotencyOptions } from '#/lib/api/idempotencyOptions';
import { Urls } from '#/lib/api/urls';
import { scratchCard, scratchCardList } from './types';

export const PAGE_LIMIT = 10;

const realized = { data: { scratchCard: needed(scratchCard) } };
export type RealizeReply = Fitted<typeof realized>;

export const ScratchCardApi = {
  async fetchScratchCardList(page: number, limit: number) {
    const service = Utils.generateURL(Urls.getScratchCardList, { page, limit });
    return fit({ data: needed(scratchCardList) }, await NetworkLayer.get({ service }));
  },

  async callRealizeScratchCard(transactionId: string) {
    const service = Utils.withQuery(Urls.realizeScratchCard, { transactionId });
    const options = idempotencyOptions();
    return fit(realized, await NetworkLayer.get({ service, options }));
  },
};
