import { NetworkLayer } from '@tarvilo/base';
import { Urls } from '#/lib/api/urls';
import { type DiscoverDetails } from './types';

export const DiscoverAPI = {
  getDiscoveryData: () => NetworkLayer.get<{ data: DiscoverDetails }>({ service: Urls.discovery }),
};
