/*
 * Exports the feature's saga, reducer and welcome action directly, but its screen through a
 * dynamic import.
 */
import { lazyScreen } from '#/core/lazyScreen';

export { referAndEarnSaga } from './saga';
export { referAndEarnReducer, updateShowWelcomeScreen } from './slice';
export const ReferAndEarnScreen = lazyScreen(() => import('./ReferAndEarnScreen'), 'later');
