import { lazyScreen } from '#/core/lazyScreen';

export const SyncContacts = lazyScreen(() => import('./SyncContacts'));
/** @public */
export { SyncContactButton } from './SyncContactButton';
