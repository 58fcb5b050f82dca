import { NetworkLayer } from '@tarvilo/base';
import { Utils } from '#/core/constants';
import { Urls } from '#/lib/api/urls';
import { type ScratchCardList, type ScratchCardRecord } from './types';

export const PAGE_LIMIT = 10;

export interface RealizeReply {
  data: { scratchCard: ScratchCardRecord };
}

export const ScratchCardApi = {
  fetchScratchCardList: (page: number, limit: number) =>
    NetworkLayer.get<{ data: ScratchCardList }>({
      service: Utils.generateURL(Urls.getScratchCardList, { page, limit }),
    }),
  callRealizeScratchCard: (transactionId: string) =>
    NetworkLayer.get<RealizeReply>({
      service: Utils.generateURL(Urls.realizeScratchCard, {
        transactionId: encodeURIComponent(transactionId),
      }),
    }),
};
