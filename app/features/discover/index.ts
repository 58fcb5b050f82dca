import { lazyScreen } from '#/core/lazyScreen';

export { DiscoverSaga } from './saga';
export { discoverReducer } from './slice';

export const DiscoverScreen = lazyScreen(() => import('./DiscoverScreen'));
