import { AppInfoLayer, NetworkLayer } from '@tarvilo/base';
import { Urls } from '#/lib/api/urls';

export const AppApis = {
  /** Tells the server that a guest has opened the app. Debug builds are not counted. */
  async appLaunchApi(data: { cleverTapId: string; isFirstLaunch: boolean }) {
    if (AppInfoLayer.isDebugBuild()) return;
    await NetworkLayer.post({ service: Urls.appLaunch, data });
  },

  async postCaptchaApi(captchaResponse: string) {
    await NetworkLayer.post({ service: Urls.postCaptcha, data: { captchaResponse } });
  },
};
