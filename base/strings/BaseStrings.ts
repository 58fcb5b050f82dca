// Import the groups by name: release builds leave out those that are not used.
export { DEVELOPER_OPTIONS } from './developerOptions';
export { NETWORK_LAYER } from './networkLayer';
