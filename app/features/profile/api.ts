import { NetworkLayer } from '@tarvilo/base';
import { callOnce } from '#/lib/api/callOnce';
import { fit, needed } from '#/lib/api/fit';
import { Urls } from '#/lib/api/urls';
import { profile } from '#/state/profile/types';

/** `entryPoints` is `needed`, because the tab has nothing to show without entries. */
const record = { ...profile, entryPoints: needed(profile.entryPoints) };

const fetchProfile = async (service: string) =>
  fit({ data: needed(record) }, await NetworkLayer.get({ service }));

export const ProfileAPI = {
  fetchProfileLandingData: () => fetchProfile(Urls.profileLanding),
  fetchUserDetail: () => fetchProfile(Urls.userDetail),
  userLogout: () =>
    callOnce([Urls.userLogout], (options) =>
      NetworkLayer.get({ service: Urls.userLogout, options }),
    ),
  optWhatsApp: (optIn: boolean) =>
    NetworkLayer.get<{ message: string }>({ service: Urls.optWhatsApp(optIn) }),
};
