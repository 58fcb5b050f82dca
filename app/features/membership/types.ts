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
  /** The guest is in this tier. */
  userTier: flag,
};

const userData = {
  /** Signed out, there are a title and a subtitle alone. */
  data: {
    title: text,
    /** With mark-up. */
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
  /** What speaks for the programme, in the order in which it is shown. */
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
