export { UnbuiltScreen as SyncContacts } from '#/core/unbuilt';
