import { lazyPart } from '#/core/components/lazyPart';
import { lazyScreen } from '#/core/lazyScreen';
import { savedGstins } from './savedGstins';

export { GstInAPI } from './api';
export const gstInReducer = savedGstins.reducer;
export const GstInSearchWatcher = savedGstins.watcher;

export const GstInScreen = lazyScreen(() => import('./GstInScreen'));
/** The list of `GstInScreen`, from which the guest chooses a GSTIN for a booking. */
export const GstInPicker = lazyPart(() => import('./GstInList'));
