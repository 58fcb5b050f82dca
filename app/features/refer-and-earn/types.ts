type Id = string | number;

export interface BannerData {
  image?: string;
  title?: string;
  subTitle?: string;
  rewardTitle?: string;
}

export interface CreditsInfo {
  title?: string;
  details?: string[];
}

export interface StepsData {
  title?: string;
  subTitle?: string;
  details?: { title: string; subTitle: string; image: string }[];
}

export interface ReferralLevel {
  levelId: Id;
  name: string;
  description?: string[];
  isUnlocked: boolean;
  isCompleted: boolean;
  isCurrentLevel: boolean;
  pointsSummary?: { availablePoints: number; earnedPoints: number; totalPoints: number };
  /** Friends who came at this level, and how many there can be. */
  referredUsersCount: number;
  referrableUsersCount: number;
  rewardSummary: string;
  targetSummary: string;
}

export interface UserSummary {
  referralCode?: string;
  socialSharingContent?: { default?: { title: string; body: string } };
  /** Credits earned by referring. */
  points?: number;
  signUps?: number;
  rewards?: number;
  isCodePersonalized?: boolean;
}

export interface ReferralLandingData {
  banner?: BannerData;
  content?: CreditsInfo;
  levels?: ReferralLevel[];
  signupPoints?: number;
  userSummary?: UserSummary;
  steps?: StepsData;
}

export interface ReferralLevelDetails {
  name?: string;
  isUnlocked?: boolean;
  reward?: { title: string; details?: { image: string; title: string }[] };
  upgrade?: { title: string; details?: { title: string }[] };
}

/** A friend whom the guest has invited, and how far the friend has come. */
export interface ReferralActivity {
  referralId: Id;
  name: string;
  summary: string;
  isReminderEnabled: boolean;
  isSignedUp: boolean;
  isBookingCreated: boolean;
  isCheckedIn: boolean;
}

export interface ReferralReward {
  value: string | number;
  image: string;
  content: string;
  rewardDate?: string;
  expiryDate?: string;
  /** Of a coupon. */
  code?: string;
}
