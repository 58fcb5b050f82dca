import { NetworkLayer } from '@tarvilo/base';
import { fit, needed } from '#/lib/api/fit';
import { Urls } from '#/lib/api/urls';
import { membershipLanding } from './types';

export const MembershipAPI = {
  getOrvaneLandingData: async () =>
    fit(
      { data: needed(membershipLanding) },
      await NetworkLayer.get({ service: Urls.orvaneLanding }),
    ),
};
