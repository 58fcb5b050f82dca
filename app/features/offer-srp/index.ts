/*
 * Exports the saga and reducer directly, but the screen lazily.
 */
import { lazyScreen } from '#/core/lazyScreen';

export { offerSrpWatcher } from './saga';
export { offerSrpReducer } from './slice';

export const OfferSrpScreen = lazyScreen(() => import('./OfferSrpScreen'));
