import { lazyPart } from '#/core/components/lazyPart';
import { lazyScreen } from '#/core/lazyScreen';
import { savedTravellers } from './savedTravellers';

export { TravelerAPI } from './api';
export const travelerReducer = savedTravellers.reducer;
export const TravelerSearchWatcher = savedTravellers.watcher;

export const TravelerScreen = lazyScreen(() => import('./TravelerScreen'));
/** The list of saved travellers, to choose one for a booking. */
export const TravelerPicker = lazyPart(() => import('./TravelerList'));
