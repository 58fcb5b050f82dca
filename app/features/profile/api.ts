import { NetworkLayer } from '@tarvilo/base';
import { Urls } from '#/lib/api/urls';
import { type EntryPoint, type UserData } from '#/state/profile/types';

interface ProfileReply {
  data: UserData & { entryPoints: EntryPoint[] };
}

export const ProfileAPI = {
  fetchProfileLandingData: () => NetworkLayer.get<ProfileReply>({ service: Urls.profileLanding }),
  fetchUserDetail: () => NetworkLayer.get<ProfileReply>({ service: Urls.userDetail }),
  userLogout: () => NetworkLayer.get({ service: Urls.userLogout }),
  optWhatsApp: (optIn: boolean) =>
    NetworkLayer.get<{ message: string }>({ service: Urls.optWhatsApp(optIn) }),
};
