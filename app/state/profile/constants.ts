import { Color } from '#/lib/theme/color';
import { type EntryPoint } from './types';

enum LoyaltyType {
  BLUE = 'blue',
  GOLD = 'gold',
  SILVER = 'silver',
  PLATINUM = 'platinum',
}

const loyaltyColors = new Map<string | undefined, string>([
  [LoyaltyType.SILVER, Color.SILVER_4D],
  [LoyaltyType.BLUE, Color.BLUE_49],
  [LoyaltyType.GOLD, Color.GOLD_D9],
  [LoyaltyType.PLATINUM, Color.BADGE_COLOR.PLATINUM],
]);

export function getLoyaltyColor(tier?: string) {
  return loyaltyColors.get(tier?.toLowerCase()) ?? Color.THEME_BLUE;
}

/** The page that an entry of the profile opens. */
export enum ProfileEntryPoint {
  MORE = 'more',
  TRIPS = 'trips',
  GSTIN = 'gstin',
  WALLET = 'wallet',
  LOYALTY = 'loyalty',
  TRAVELLERS = 'travellers',
  SCRATCH_CARDS = 'scratchCards',
  PERSONAL_INFO = 'personalInfo',
  REFER_AND_EARN = 'referAndEarn',
}

/** The profile shows this entry after the entries from the server. */
export const helpAndSupport: EntryPoint = {
  text: 'Help & Support',
  type: ProfileEntryPoint.MORE,
  icon: '',
  link: '',
};
