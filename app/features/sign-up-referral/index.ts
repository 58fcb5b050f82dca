/*
 * Exports the sagas and the reducer directly, but the page through a dynamic import.
 */
import { lazyScreen } from '#/core/lazyScreen';

export { claimWatcher, invitationWatcher } from './saga';
export { signUpReferralReducer } from './slice';
export const SignUpReferral = lazyScreen(() => import('./SignUpReferral'));
