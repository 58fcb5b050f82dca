// Import the groups by name, so that release builds can leave out groups that no code uses.
export { DEVELOPER_OPTIONS } from './developerOptions';
export { NETWORK_LAYER } from './networkLayer';
