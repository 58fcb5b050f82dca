import { NetworkLayer } from '@tarvilo/base';
import { fit, needed } from '#/lib/api/fit';
import { idempotencyOptions } from '#/lib/api/idempotencyOptions';
import { Urls } from '#/lib/api/urls';
import { profile } from '#/state/profile/types';

/** Without entries the tab would lead nowhere. */
const record = { ...profile, entryPoints: needed(profile.entryPoints) };

const fetchProfile = async (service: string) =>
  fit({ data: needed(record) }, await NetworkLayer.get({ service }));

export const ProfileAPI = {
  fetchProfileLandingData: () => fetchProfile(Urls.profileLanding),
  fetchUserDetail: () => fetchProfile(Urls.userDetail),
  userLogout: () => NetworkLayer.get({ service: Urls.userLogout, options: idempotencyOptions() }),
  optWhatsApp: (optIn: boolean) =>
    NetworkLayer.get<{ message: string }>({ service: Urls.optWhatsApp(optIn) }),
};
