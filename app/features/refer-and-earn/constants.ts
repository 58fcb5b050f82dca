import { DP, ImageConst, Strings } from '#/core/constants';

const texts = Strings.REFER_AND_EARN_SCREEN;
const stages = texts.REFERRAL_PROGRESS;

export const ReferAndEarnTab = { REFER: 'refer', REWARDS: 'rewards' } as const;

/** Width of a friend's progress bar at each stage. */
export const ProgressStages = [
  { stage: stages.SIGN_UP, width: '0%', flag: 'isSignedUp' },
  { stage: stages.MADE_A_BOOKING, width: '52%', flag: 'isBookingCreated' },
  { stage: stages.CHECKED_IN, width: '100%', flag: 'isCheckedIn' },
] as const;

/**
 * The store keeps the errors of the sheet under this name, so that they do not replace the page
 * below.
 */
export const LEVEL_SHEET = 'ReferralLevel';

export const MAX_REFERRED_USERS_AVATARS = 4;
export const SHARE_REFERRAL_CODE_TITLE = 'Having friends pays! Refer & win Goa trip.';
/** Narrow enough to show the edge of the next level, even on small phones. */
export const USER_LEVEL_CARD_WIDTH = Math.min(DP._330, DP.match_width - DP._30);

export type TrackerType = 'FRIENDS' | 'TARV_CREDITS' | 'REWARDS';

/** What the guest has earned by inviting friends. `none` is the text for an empty list. */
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
