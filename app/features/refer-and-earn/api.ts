import { NetworkLayer } from '@tarvilo/base';
import { Utils } from '#/core/constants';
import { Urls } from '#/lib/api/urls';
import {
  type ReferralActivity,
  type ReferralLandingData,
  type ReferralLevel,
  type ReferralLevelDetails,
  type ReferralReward,
  type UserSummary,
} from './types';

const LIMIT = 7;

/** The guest types the code, and may type anything. */
const withCode = (path: string, code: string) =>
  Utils.generateURL(path, { code: encodeURIComponent(code) });

export const ReferralAPI = {
  getReferralLanding: () =>
    NetworkLayer.get<{ data: ReferralLandingData }>({ service: Urls.referralLanding }),

  getReferralLevelDetails: (levelId: ReferralLevel['levelId']) =>
    NetworkLayer.get<{ data: ReferralLevelDetails }>({
      service: Urls.referralLevelDetails(levelId),
    }),

  /** Without a level, friends of all levels. */
  getFriendTrackingData: (page: number, levelId?: ReferralLevel['levelId']) =>
    NetworkLayer.get<{ data: { activities: ReferralActivity[]; totalCount: number } }>({
      service: Utils.generateURL(Urls.trackFriendsLevel, { levelId, page, limit: LIMIT }),
    }),

  getRewardTrackingData: (page: number) =>
    NetworkLayer.get<{ data: { rewards: ReferralReward[]; totalCount: number } }>({
      service: Urls.trackRewards(page, LIMIT),
    }),

  sendReferralReminder: (referralId: ReferralActivity['referralId']) =>
    NetworkLayer.get<{ message: string }>({ service: Urls.referralReminder(referralId) }),

  sendReferralShareEvent: (cleverTapId: string) =>
    NetworkLayer.post({ service: Urls.shareReferralEvent, data: { cleverTapId } }),

  getReferralSummary: () =>
    NetworkLayer.get<{ data: UserSummary }>({ service: Urls.userReferralSummary }),

  /** Fails for a code that is taken. */
  checkPersonalizedCode: (code: string) =>
    NetworkLayer.get({ service: withCode(Urls.checkPersonalizedCode, code) }),

  createPersonalizedCode: (code: string) =>
    NetworkLayer.get({ service: withCode(Urls.createPersonalizedCode, code) }),
};
