/*
 * Exposes the saga and the reducer directly, and both screens through dynamic imports wrapped in
 * `lazyScreen`.
 */
import { lazyScreen } from '#/core/lazyScreen';

export { watchScratchCardSaga } from './saga';
export { scratchCardReducer } from './slice';
export const ScratchCardScreen = lazyScreen(() => import('./ScratchCardScreen'));
export const GetScratchCard = lazyScreen(() => import('./GetScratchCard'));
