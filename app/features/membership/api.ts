import { NetworkLayer } from '@tarvilo/base';
import { Urls } from '#/lib/api/urls';
import { type MembershipLandingData } from './types';

export const MembershipAPI = {
  getOrvaneLandingData: () =>
    NetworkLayer.get<{ data: MembershipLandingData }>({ service: Urls.orvaneLanding }),
};
