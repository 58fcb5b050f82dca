/*
 * Exports the reducer and saga directly, but the screen lazily.
 */
import { lazyScreen } from '#/core/lazyScreen';

export { offerReducer } from '#/state/offers/slice';
export { offersWatcher } from './saga';

export const OffersScreen = lazyScreen(() => import('./OffersScreen'), 'later');
