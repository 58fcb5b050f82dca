import { ServerError, Toast } from '@tarvilo/base';
import { appReducer } from '#/state/app/slice';
import { openStore } from '#test/store';
import { WalletAPI } from './api';
import { walletSaga } from './saga';
import { fetchTransactions, walletReducer } from './slice';
import { type WalletTransaction } from './types';

const fetchPage = jest.spyOn(WalletAPI, 'getWalletTxnData');
const toast = jest.spyOn(Toast, 'show').mockImplementation();

const row = (title: string) => ({ title }) as WalletTransaction;
const page = (...titles: string[]) => ({
  data: {
    transactions: titles.map(row),
    totalPages: 2,
    totalPoints: 75,
    banners: { position: 0, list: [] },
  },
});
const refresh = fetchTransactions({ isRefresh: true });
const goOn = fetchTransactions({ isRefresh: false });

function open() {
  fetchPage.mockReset();
  toast.mockClear();
  const { store } = openStore({ appReducer, walletReducer }, walletSaga);
  return {
    getState: store.getState,
    async send(...actions: Parameters<typeof store.dispatch>[0][]) {
      actions.forEach(store.dispatch);
      await new Promise((resolve) => setTimeout(resolve));
      return store.getState().walletReducer;
    },
  };
}

test('the list loads page by page to its end, and a refresh starts again', async () => {
  const { send } = open();
  await send(goOn);
  expect(fetchPage).not.toHaveBeenCalled();
  fetchPage.mockResolvedValueOnce(page('a')).mockResolvedValueOnce(page('b'));
  expect(await send(refresh)).toMatchObject({ currentPage: 1, totalPoints: 75 });
  expect(await send(goOn)).toMatchObject({ transactions: [row('a'), row('b')] });
  await send(goOn);
  expect(fetchPage).toHaveBeenCalledTimes(2);
  fetchPage.mockResolvedValueOnce(page('c'));
  expect((await send(refresh)).transactions).toEqual([row('c')]);
  expect(fetchPage.mock.calls).toEqual([[0], [1], [0]]);
});

test('an error replaces the list only if its first page fails; later it is a toast', async () => {
  const { send, getState } = open();
  fetchPage.mockRejectedValueOnce(new ServerError('Down'));
  expect((await send(refresh)).isLoading).toBe(false);
  expect(getState().appReducer.pageErrors).toMatchObject({ Wallet: { failedAction: refresh } });

  fetchPage.mockResolvedValueOnce(page('a')).mockRejectedValueOnce(new ServerError('Down'));
  await send(refresh);
  const { transactions, currentPage } = await send(goOn);
  expect({ transactions, currentPage }).toEqual({ transactions: [row('a')], currentPage: 1 });
  expect(toast).toHaveBeenCalledTimes(1);

  fetchPage.mockRejectedValueOnce(new ServerError('Down'));
  expect(await send(refresh)).toMatchObject({ transactions: [row('a')], totalPoints: 75 });
  expect(getState().appReducer.pageErrors).toEqual({});
});
