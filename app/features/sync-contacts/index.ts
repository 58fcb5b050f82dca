import { lazyScreen } from '#/core/lazyScreen';

export const SyncContacts = lazyScreen(() => import('./SyncContacts'));
export { SyncContactButton } from './SyncContactButton';
