import { NetworkLayer } from '@tarvilo/base';
import { fit, needed } from '#/lib/api/fit';
import { Urls } from '#/lib/api/urls';
import { discovery } from './types';

export const DiscoverAPI = {
  getDiscoveryData: async () =>
    fit({ data: needed(discovery) }, await NetworkLayer.get({ service: Urls.discovery })),
};
