export interface MembershipTier {
  tierId: string;
  tierName: string;
  tierBenefits: string[];
  requiredToUpgradeBookings: number;
  requiredToUpgradePoints: number;
  /** The guest is in this tier. */
  userTier: boolean;
}

export type MembershipTiers = Record<string, MembershipTier>;

/** Signed out, there are a title and a subtitle alone. */
export interface MembershipUserData {
  data: {
    title: string;
    /** With mark-up. */
    subTitle: string;
    tierId?: string;
    nextTierId?: string;
    zezeVodode?: number;
    tierWiseBookings?: number;
    tierWiseZezeVodode?: number;
    noteMsg?: string;
  };
  heading?: {
    reviewTierText: string;
    reviewDate: string;
    earnedTierText: string;
    requiredTierName: string;
    requiredTierText: string;
  };
}

export interface PointsInfo {
  icon: string;
  title: string;
  subTitle: string;
}

export interface MembershipLandingData {
  /** In the order in which they are shown. */
  orvaneUsp: Record<string, string>;
  tiers: MembershipTiers;
  userData: MembershipUserData;
  info: PointsInfo[];
}
