export { NetworkLayer } from './network/NetworkLayer';
