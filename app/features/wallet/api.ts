import { NetworkLayer } from '@tarvilo/base';
import { Utils } from '#/core/constants';
import { Urls } from '#/lib/api/urls';
import { type WalletPage } from './types';

export const WalletAPI = {
  getWalletTxnData: (page: number) =>
    NetworkLayer.get<{ data: WalletPage }>({
      service: Utils.generateURL(Urls.walletTransactionAll, { page, limit: 10 }),
    }),
};
