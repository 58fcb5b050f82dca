import { lazyScreen } from '#/core/lazyScreen';

export { watchFetchSRPData as srpSaga } from './saga';
export { srpReducer } from './slice';

export const SRPScreen = lazyScreen(() => import('./SRPScreen'), true);
