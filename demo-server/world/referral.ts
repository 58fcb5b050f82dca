/*
 * Holds the demo data for inviting friends: the levels, the friends and the rewards they brought.
 * The credit amounts in the summaries and rewards come from `creditRules`, so they change
 * together. Friends and rewards are separate lists that must agree by hand: Arnav has signed up
 * and stayed, so he has two rewards.
 */
import { creditRules } from './credits';

const { invitation, firstStay } = creditRules;

/** The levels that guests reach by inviting friends. */
export const levels = [
  {
    levelId: 1,
    name: 'Explorer',
    description: ['Refer 2 friends', 'Each of them signs up'],
    pointsSummary: { availablePoints: 0, earnedPoints: 400, totalPoints: 400 },
    referrableUsersCount: 2,
    rewardSummary: 'A scratch card for each friend',
  },
  {
    levelId: 2,
    name: 'Traveller',
    description: ['Refer 10 friends', 'Four of them stay with us'],
    pointsSummary: { availablePoints: 600, earnedPoints: 400, totalPoints: 1000 },
    referrableUsersCount: 10,
    rewardSummary: 'A free night',
  },
  {
    levelId: 3,
    name: 'Pathfinder',
    description: ['Refer 20 friends', 'Ten of them stay with us'],
    referrableUsersCount: 20,
    rewardSummary: 'A weekend for two',
  },
  {
    levelId: 4,
    name: 'Ambassador',
    description: ['Refer 50 friends'],
    referrableUsersCount: 50,
    rewardSummary: 'A week by the sea',
  },
];

/**
 * Derives all flags from one step, so they cannot contradict each other. Later steps include the
 * earlier ones: "booked" means signed up with a booking, but not checked in. Reminders stay
 * enabled until the friend has stayed.
 */
const friend = (name: string, levelId: number, step: 'invited' | 'signedUp' | 'booked' | 'in') => ({
  name,
  levelId,
  isSignedUp: step !== 'invited',
  isBookingCreated: step === 'booked' || step === 'in',
  isCheckedIn: step === 'in',
  isReminderEnabled: step !== 'in',
  summary: {
    invited: 'Has not signed up yet',
    signedUp: `Signed up, ${invitation} credits earned`,
    booked: 'Has booked a stay',
    in: `Has stayed with us, ${invitation + firstStay} credits earned`,
  }[step],
});

/**
 * The ids follow the position, starting at ref-1. Add new friends at the end, because one in the
 * middle would change the ids after it.
 */
export const friends = [
  friend('Arnav Patil', 1, 'in'),
  friend('Meher Sodhi', 1, 'signedUp'),
  friend('Kavya Menon', 2, 'booked'),
  friend('Rohan Veldi', 2, 'invited'),
  friend('Zoya Ansari', 2, 'invited'),
  friend('Nikhil Bose', 2, 'invited'),
  friend('Tanvi Kulkarni', 2, 'in'),
  friend('Sara Dsouza', 2, 'invited'),
  friend('Yash Gokhale', 2, 'invited'),
].map((one, index) => ({ ...one, referralId: `ref-${index + 1}` }));

type Reward = {
  /**
   * A number is an amount of credits, a string is text such as "20% off".
   */
  value: string | number;
  icon: string;
  content: string;
  /**
   * An age instead of a date, so the list does not grow old. The entries run from the newest to
   * the oldest.
   */
  daysAgo: number;
  code?: string;
};

export const rewards: Reward[] = [
  { value: invitation, icon: 'guests', content: 'Kavya signed up', daysAgo: 9 },
  { value: '20% off', icon: 'breakfast', content: 'Dinner for two', daysAgo: 14, code: 'DINE20' },
  { value: firstStay, icon: 'bed', content: 'Arnav’s first stay', daysAgo: 38 },
  { value: invitation, icon: 'guests', content: 'Arnav signed up', daysAgo: 44 },
  { value: '₹500', icon: 'card', content: 'Off your next stay', daysAgo: 60, code: 'MEMBER500' },
  { value: invitation, icon: 'guests', content: 'Meher signed up', daysAgo: 233 },
  { value: firstStay, icon: 'bed', content: 'Tanvi’s first stay', daysAgo: 240 },
  { value: invitation, icon: 'guests', content: 'Tanvi signed up', daysAgo: 251 },
];
