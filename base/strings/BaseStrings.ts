// Take the groups by name: a release build leaves out the ones that nobody takes.
export { DEVELOPER_OPTIONS } from './developerOptions';
export { NETWORK_LAYER } from './networkLayer';
