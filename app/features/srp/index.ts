/*
 * Exposes the API, saga and reducer directly, but the screen through a dynamic import.
 */
import { lazyScreen } from '#/core/lazyScreen';

export { SrpAPI } from './api';
export { watchFetchSRPData as srpSaga } from './saga';
export { srpReducer } from './slice';

export const SRPScreen = lazyScreen(() => import('./SRPScreen'), 'soon');
