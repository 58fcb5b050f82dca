import { count, type Fitted, flag, id, maybe, optional, text } from '#/lib/api/fit';

const banner = { image: text, title: text, subTitle: text, rewardTitle: text };
const credits = { title: text, details: [text] };
const steps = {
  title: text,
  subTitle: text,
  details: [{ title: text, subTitle: text, image: text }],
};

const level = {
  levelId: id,
  name: text,
  description: [text],
  isUnlocked: flag,
  isCompleted: flag,
  isCurrentLevel: flag,
  pointsSummary: maybe({ availablePoints: count, earnedPoints: count, totalPoints: count }),
  /** How many friends have signed up at this level, and how many can. */
  referredUsersCount: count,
  referrableUsersCount: count,
  rewardSummary: text,
  targetSummary: text,
};

export const userSummary = optional({
  referralCode: text,
  socialSharingContent: optional({ default: optional({ title: text, body: text }) }),
  /** Credits earned by inviting friends. */
  points: count,
  signUps: count,
  rewards: count,
  isCodePersonalized: flag,
});

export const referralLanding = {
  levels: [level],
  ...optional({ banner, content: credits, signupPoints: count, userSummary, steps }),
};

export const levelDetails = optional({
  name: text,
  isUnlocked: flag,
  reward: { title: text, details: [{ image: text, title: text }] },
  upgrade: { title: text, details: [{ title: text }] },
});

/** A friend whom the guest has invited, and the progress of that friend. */
const activity = {
  referralId: id,
  name: text,
  summary: text,
  isReminderEnabled: flag,
  isSignedUp: flag,
  isBookingCreated: flag,
  isCheckedIn: flag,
};
export const friendPage = { activities: [activity], totalCount: count };

const reward = {
  value: text,
  image: text,
  content: text,
  rewardDate: text,
  expiryDate: text,
  /** Code of a coupon. */
  code: text,
};
export const rewardPage = { rewards: [reward], totalCount: count };

export type BannerData = Fitted<typeof banner>;
export type CreditsInfo = Fitted<typeof credits>;
export type StepsData = Fitted<typeof steps>;
export type ReferralLevel = Fitted<typeof level>;
export type UserSummary = Fitted<typeof userSummary>;
export type ReferralLandingData = Fitted<typeof referralLanding>;
export type ReferralLevelDetails = Fitted<typeof levelDetails>;
export type ReferralActivity = Fitted<typeof activity>;
export type ReferralReward = Fitted<typeof reward>;

/** The rows of each list that loads page by page. */
export interface Tracked {
  friends: ReferralActivity;
  rewards: ReferralReward;
}
