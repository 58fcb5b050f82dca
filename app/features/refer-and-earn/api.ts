import { NetworkLayer } from '@tarvilo/base';
import { Utils } from '#/core/constants';
import { callOnce } from '#/lib/api/callOnce';
import { fit, needed } from '#/lib/api/fit';
import { Urls } from '#/lib/api/urls';
import {
  friendPage,
  levelDetails,
  type ReferralActivity,
  referralLanding,
  type ReferralLevel,
  rewardPage,
  userSummary,
} from './types';

const LIMIT = 7;

export const ReferralAPI = {
  getReferralLanding: async () =>
    fit(
      { data: needed(referralLanding) },
      await NetworkLayer.get({ service: Urls.referralLanding }),
    ),

  async getReferralLevelDetails(levelId: ReferralLevel['levelId']) {
    const service = Urls.referralLevelDetails(levelId);
    return fit({ data: needed(levelDetails) }, await NetworkLayer.get({ service }));
  },

  /** Without `levelId`, returns the friends of all levels. */
  async getFriendTrackingData(page: number, levelId?: ReferralLevel['levelId']) {
    const service = Utils.generateURL(Urls.trackFriendsLevel, { levelId, page, limit: LIMIT });
    const { data } = fit({ data: needed(friendPage) }, await NetworkLayer.get({ service }));
    return { rows: data.activities, totalCount: data.totalCount };
  },

  async getRewardTrackingData(page: number) {
    const service = Urls.trackRewards(page, LIMIT);
    const { data } = fit({ data: needed(rewardPage) }, await NetworkLayer.get({ service }));
    return { rows: data.rewards, totalCount: data.totalCount };
  },

  sendReferralReminder: (referralId: ReferralActivity['referralId']) =>
    NetworkLayer.get<{ message: string }>({ service: Urls.referralReminder(referralId) }),

  sendReferralShareEvent: (cleverTapId: string) =>
    NetworkLayer.post({ service: Urls.shareReferralEvent, data: { cleverTapId } }),

  getReferralSummary: async () =>
    fit(
      { data: needed(userSummary) },
      await NetworkLayer.get({ service: Urls.userReferralSummary }),
    ),

  /** Rejects if the code is taken. */
  checkPersonalizedCode: (code: string) =>
    NetworkLayer.get({ service: Utils.withQuery(Urls.checkPersonalizedCode, { code }) }),

  createPersonalizedCode(code: string) {
    const service = Utils.withQuery(Urls.createPersonalizedCode, { code });
    return callOnce([service], (options) => NetworkLayer.get({ service, options }));
  },
};
