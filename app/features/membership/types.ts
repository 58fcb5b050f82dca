import {
  amount,
  byKey,
  count,
  type Fitted,
  flag,
  maybe,
  needed,
  optional,
  text,
} from '#/lib/api/fit';

const tier = {
  tierId: needed(text),
  tierName: text,
  tierBenefits: [text],
  requiredToUpgradeBookings: maybe(count),
  requiredToUpgradePoints: maybe(count),
  /** True if this is the guest's tier. */
  userTier: flag,
};

const userData = {
  /** If nobody is signed in, there is only a title and a subtitle. */
  data: {
    title: text,
    /** HTML */
    subTitle: text,
    ...optional({
      tierId: text,
      nextTierId: text,
      zezeVodode: amount,
      tierWiseBookings: count,
      tierWiseZezeVodode: count,
      noteMsg: text,
    }),
  },
  heading: maybe({
    reviewTierText: text,
    reviewDate: text,
    earnedTierText: text,
    requiredTierName: text,
    requiredTierText: text,
  }),
};

const pointsInfo = { icon: text, title: text, subTitle: text };

export const membershipLanding = {
  /** Advantages of the programme, in the order in which they are shown. */
  orvaneUsp: byKey(text),
  tiers: byKey(tier),
  userData,
  info: [pointsInfo],
};

export type MembershipTier = Fitted<typeof tier>;
export type MembershipTiers = Record<string, MembershipTier>;
export type MembershipUserData = Fitted<typeof userData>;
export type PointsInfo = Fitted<typeof pointsInfo>;
export type MembershipLandingData = Fitted<typeof membershipLanding>;
