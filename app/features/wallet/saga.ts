import { call, put, select, takeLatest } from 'typed-redux-saga';
import { ERROR_CONSTANTS } from '#/core/constants';
import { SCREENS } from '#/core/navigation';
import { showFailure } from '#/core/sagas';
import { type RootState } from '#/state/store/rootState';
import { WalletAPI } from './api';
import { fetchTransactions, toggleListLoader, toggleLoading, updateData } from './slice';

const selectWallet = (state: RootState) => state.walletReducer;

export function* walletSaga() {
  yield* takeLatest(fetchTransactions, loadPage);
}

function* loadPage(action: ReturnType<typeof fetchTransactions>) {
  const { isRefresh } = action.payload;
  const { currentPage, totalPages } = yield* select(selectWallet);
  const page = isRefresh ? 0 : currentPage;
  if (!isRefresh && page >= totalPages) return;

  yield* put(isRefresh ? toggleLoading(true) : toggleListLoader(true));
  try {
    const { data } = yield* call(WalletAPI.getWalletTxnData, page);
    const { transactions } = yield* select(selectWallet);
    yield* put(
      updateData({
        totalPoints: data.totalPoints,
        totalPages: data.totalPages,
        currentPage: page + 1,
        transactions: [...(isRefresh ? [] : transactions), ...data.transactions],
        banners: data.banners,
      }),
    );
  } catch (error) {
    const text = isRefresh ? ERROR_CONSTANTS.TRY_AGAIN_LATER : undefined;
    // If credits have loaded before, the page keeps showing them.
    yield* showFailure(error, SCREENS.WALLET, action, currentPage > 0, text);
    yield* put(toggleLoading(false));
  }
}
