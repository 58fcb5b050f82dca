/*
 * Keeps the guests' credit transactions in memory and changes a guest's points in the same step,
 * so that list and balance move together.
 */
import { dayAfter, dayText } from '../world';
import { type Guest, people } from '../world/people';
import { effectOf, firstTransactions, type Transaction } from '../world/wallet';

export type Wallet = ReturnType<typeof createWallet>;

/** Credits earned and spent. A guest's balance is their sum. */
export function createWallet(now: () => Date) {
  const today = now();
  const transactions = new Map<number, Transaction[]>(
    people.map((guest) => [guest.userId, firstTransactions(guest, today)]),
  );
  const of = ({ userId }: Guest) => transactions.get(userId) ?? [];

  return {
    /** The guest's transactions, the newest first. */
    of,

    add(guest: Guest, transaction: Omit<Transaction, 'date'>) {
      const date = dayText(dayAfter(now(), 0));
      // Builds a new list, so that one handed out earlier by `of` does not change. A guest without
      // a list gets one here.
      transactions.set(guest.userId, [{ ...transaction, date }, ...of(guest)]);
      guest.points += effectOf(transaction);
    },
  };
}
