import { NetworkLayer } from '@tarvilo/base';
import { Utils } from '#/core/constants';
import { callOnce } from '#/lib/api/callOnce';
import { fit, type Fitted, needed } from '#/lib/api/fit';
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

  callRealizeScratchCard(transactionId: string) {
    const service = Utils.withQuery(Urls.realizeScratchCard, { transactionId });
    return callOnce([service], async (options) =>
      fit(realized, await NetworkLayer.get({ service, options })),
    );
  },
};
