import { lazyScreen } from '#/core/lazyScreen';

export { walletSaga } from './saga';
export { walletReducer } from './slice';
export const WalletScreen = lazyScreen(() => import('./WalletScreen'), 'later');
