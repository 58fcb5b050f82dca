import { dayAfter, dayText } from '../world';
import { type Guest, people } from '../world/people';
import { firstTransactions, type Transaction } from '../world/wallet';

export type Wallet = ReturnType<typeof createWallet>;

/** Credits that have come and gone. A guest's balance follows from them. */
export function createWallet(now: () => Date) {
  const today = now();
  const transactions = new Map<number, Transaction[]>(
    people.map(({ userId }) => [userId, firstTransactions(userId, today)]),
  );
  const of = ({ userId }: Guest) => transactions.get(userId) ?? [];

  return {
    /** The newest first. */
    of,

    add(guest: Guest, transaction: Omit<Transaction, 'date'>) {
      const date = dayText(dayAfter(now(), 0));
      transactions.set(guest.userId, [{ ...transaction, date }, ...of(guest)]);
      guest.points += effectOn[transaction.status] * transaction.amount;
    },

    /** Takes back what was promised for later. */
    withdraw(guest: Guest, title: string) {
      const promise = of(guest).find((one) => one.status === 'UPCOMING' && one.title === title);
      transactions.set(
        guest.userId,
        of(guest).filter((one) => one !== promise),
      );
    },
  };
}

const effectOn = { CREDIT: 1, DEBIT: -1, EXPIRED: -1, UPCOMING: 0 };
