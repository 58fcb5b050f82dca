import { DP, ImageConst, Strings } from '#/core/constants';

const texts = Strings.REFER_AND_EARN_SCREEN;
const stages = texts.REFERRAL_PROGRESS;

export const ReferAndEarnTab = { REFER: 'refer', REWARDS: 'rewards' } as const;

/** How far the bar of a friend is filled when the friend has come to a stage. */
export const ProgressStages = [
  { stage: stages.SIGN_UP, width: '0%', flag: 'isSignedUp' },
  { stage: stages.MADE_A_BOOKING, width: '52%', flag: 'isBookingCreated' },
  { stage: stages.CHECKED_IN, width: '100%', flag: 'isCheckedIn' },
] as const;

/** The sheet has errors of its own: the page below it stands. */
export const LEVEL_SHEET = 'ReferralLevel';

export const MAX_REFERRED_USERS_AVATARS = 4;
export const SHARE_REFERRAL_CODE_TITLE = 'Having friends pays! Refer & win Goa trip.';
/** On small phones, too, the next level shows at the edge. */
export const USER_LEVEL_CARD_WIDTH = Math.min(DP._330, DP.match_width - DP._30);

export type TrackerType = 'FRIENDS' | 'TARV_CREDITS' | 'REWARDS';

/** What the guest has earned so far. `none` is said when there is nothing to list. */
export const trackers: Record<TrackerType, { label: string; icon: () => number; none: string }> = {
  FRIENDS: {
    label: texts.FRIENDS_SIGNED_UP,
    icon: ImageConst.user,
    none: texts.NO_FRIENDS_MESSAGE,
  },
  TARV_CREDITS: {
    label: texts.TARV_CREDITS_EARNED,
    icon: ImageConst.translucentTarvCredits,
    none: texts.NO_TARV_CREDITS_MESSAGE,
  },
  REWARDS: {
    label: texts.REWARDS_EARNED,
    icon: ImageConst.rewards,
    none: texts.NO_REWARDS_MESSAGE,
  },
};
