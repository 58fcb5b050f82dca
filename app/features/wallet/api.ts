/*
 * Fetches one page of wallet transactions, with a limit of ten, and passes the reply through `fit`
 * with `walletPage` as its needed `data`.
 */
import { NetworkLayer } from '@tarvilo/base';
import { Utils } from '#/core/constants';
import { fit, needed } from '#/lib/api/fit';
import { Urls } from '#/lib/api/urls';
import { walletPage } from './types';

export const WalletAPI = {
  async getWalletTxnData(page: number) {
    const service = Utils.generateURL(Urls.walletTransactionAll, { page, limit: 10 });
    return fit({ data: needed(walletPage) }, await NetworkLayer.get({ service }));
  },
};
