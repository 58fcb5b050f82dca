import { membersDiscounts } from './chain';

const discount = `Up to ${Math.max(...membersDiscounts)}% off`;

/**
 * The tiers from the lowest to the highest. A guest needs this many `bookings` and `points` to
 * reach a tier.
 */
export const tiers = [
  { name: 'Blue', benefits: [discount, 'Late check-out'], bookings: 0, points: 0 },
  {
    name: 'Silver',
    benefits: [discount, 'A drink on arrival', 'Late check-out'],
    bookings: 3,
    points: 500,
  },
  {
    name: 'Gold',
    benefits: [discount, 'Breakfast for one', 'A better room when one is free'],
    bookings: 8,
    points: 1500,
  },
  {
    name: 'Platinum',
    benefits: [discount, 'Breakfast for two', 'Check-in at any hour'],
    bookings: 15,
    points: 4000,
  },
] as const;

export type TierName = (typeof tiers)[number]['name'];

/** The benefits of a tier. Guests without an account see those of the first. */
export const benefitsOf = (tier: TierName = 'Blue') =>
  tiers.find(({ name }) => name === tier)?.benefits;
