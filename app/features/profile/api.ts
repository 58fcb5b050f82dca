import { NetworkLayer } from '@tarvilo/base';
import { nameAttempt } from '#/lib/api/attempt';
import { fit, needed } from '#/lib/api/fit';
import { Urls } from '#/lib/api/urls';
import { profile } from '#/state/profile/types';

const fetchProfile = async (service: string) =>
  fit({ data: needed(profile) }, await NetworkLayer.get({ service }));

export const ProfileAPI = {
  fetchProfileLandingData: () => fetchProfile(Urls.profileLanding),
  fetchUserDetail: () => fetchProfile(Urls.userDetail),
  userLogout: () => NetworkLayer.get({ service: Urls.userLogout, options: nameAttempt() }),
  optWhatsApp: (optIn: boolean) =>
    NetworkLayer.get<{ message: string }>({ service: Urls.optWhatsApp(optIn) }),
};
