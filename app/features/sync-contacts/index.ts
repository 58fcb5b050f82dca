/*
 * Exports the contact sync and loads its page through a dynamic import.
 */
import { lazyScreen } from '#/core/lazyScreen';

export const SyncContacts = lazyScreen(() => import('./SyncContacts'));
export { hasAddressBook } from './addressBook';
export { SyncContactButton } from './SyncContactButton';
