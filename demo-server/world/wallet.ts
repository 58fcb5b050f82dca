/*
 * Builds the credit history of one demo guest so that it agrees with the balance in `points`.
 * Finished stays, rewards and a fixed list give rows that are dated relative to today. The sum of
 * their effects is then compared with the balance, and the difference becomes an expiry of the
 * welcome credits.
 */
import { creditRules } from './credits';
import { type Guest, ishani } from './people';
import { creditsEarnedBy, type Order, type Price } from './price';
import { rewards } from './referral';
import { dayAfter, dayText, endOf, sum } from './stay';
import { tripsOf } from './trips';

export type Transaction = {
  /**
   * In the form that `dayText` writes, such as 2024-08-14. Texts in this form sort by time.
   */
  date: string;
  status: 'CREDIT' | 'DEBIT' | 'UPCOMING' | 'EXPIRED';
  title: string;
  text?: string;
  /**
   * Has no sign. The status decides it, so a debit of 300 has the amount 300 and the effect -300.
   */
  amount: number;
  subTitle?: string;
};

/** How a transaction changes the balance. */
export const effectOf = ({ status, amount }: Pick<Transaction, 'status' | 'amount'>): number =>
  ({ CREDIT: amount, DEBIT: -amount, EXPIRED: -amount, UPCOMING: 0 })[status];

type PaidStay = Pick<Order, 'hotel' | 'stay'> & { price: Price };

/** The transaction that adds the credits for a stay, on the day when the stay ends. */
export const earnedBy = ({ hotel, stay, price }: PaidStay) => ({
  date: dayText(stay.checkOut),
  title: `Stay at ${hotel.name}`,
  amount: creditsEarnedBy(price.discounted),
});

/** The credits that a guest has used for a booking. */
export const spentOn = ({ hotel, price }: PaidStay): Omit<Transaction, 'date'> => ({
  status: 'DEBIT',
  title: 'Used for a booking',
  subTitle: hotel.name,
  amount: price.credits,
});

type Row = Omit<Transaction, 'date'> & { daysAgo: number };

/**
 * Without `as const`, the status would have the type string, which does not fit into a `Row`.
 */
const present = { status: 'CREDIT', text: 'A present of the season' } as const;

/** Transactions that belong to no stay and no reward. */
const others: Row[] = [
  {
    daysAgo: -20,
    status: 'UPCOMING',
    title: 'Kavya’s first stay',
    text: 'When she checks out',
    amount: creditRules.firstStay,
  },
  { daysAgo: 3, status: 'CREDIT', title: 'Scratch card', amount: 75 },
  { daysAgo: 31, status: 'EXPIRED', title: 'Monsoon credits', amount: 150 },
  { daysAgo: 37, status: 'CREDIT', title: 'Review of your stay', amount: 25 },
  { ...present, daysAgo: 121, title: 'Monsoon credits', amount: 150 },
  { daysAgo: 163, status: 'EXPIRED', title: 'Summer credits', amount: 100 },
  { ...present, daysAgo: 253, title: 'Summer credits', amount: 100 },
];

/** All transactions of the first guest, the newest first. Other guests have none. */
export function firstTransactions(guest: Guest, today: Date): Transaction[] {
  if (guest.userId !== ishani) return [];
  // A negative number gives a day in the future: -20 is 20 days from today.
  const ago = (days: number) => dayText(dayAfter(today, -days));

  // A stay that began 4 days ago and lasted one night gives a credit dated 3 days ago and a debit
  // dated 18 days ago.
  const stays = tripsOf(guest, today)
    .filter(({ stay }) => endOf(stay) <= today)
    .flatMap((trip): Transaction[] => [
      { ...earnedBy(trip), status: 'CREDIT' },
      { ...spentOn(trip), date: dayText(dayAfter(trip.stay.checkIn, -14)) },
    ]);
  // Rewards whose value is not a number add no credits, so they are left out.
  const friends = rewards.flatMap(({ value, content, daysAgo }): Transaction[] =>
    typeof value === 'number'
      ? [{ date: ago(daysAgo), status: 'CREDIT', title: content, amount: value }]
      : [],
  );
  const welcome = { title: 'Welcome credits', amount: creditRules.signUp };
  const transactions: Transaction[] = [
    ...stays,
    ...friends,
    ...others.map(({ daysAgo, ...row }) => ({ ...row, date: ago(daysAgo) })),
    { ...welcome, date: guest.memberSince, status: 'CREDIT' },
  ];

  // If the rows add up to 1,000 and the guest has 700 points, 300 credits must expire.
  const unused = sum(transactions.map(effectOf)) - guest.points;
  const end = dayText(dayAfter(new Date(guest.memberSince), creditRules.lifetime));
  // The filter drops rows without an amount, and also the expiry if nothing is left to expire.
  return [...transactions, { ...welcome, date: end, status: 'EXPIRED' as const, amount: unused }]
    .filter(({ amount }) => amount > 0)
    .sort((one, other) => other.date.localeCompare(one.date));
}
