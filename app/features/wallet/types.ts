import { amount, count, type Fitted, maybe, text } from '#/lib/api/fit';

export enum TransactionStatus {
  CREDIT = 'CREDIT',
  DEBIT = 'DEBIT',
  UPCOMING = 'UPCOMING',
  EXPIRED = 'EXPIRED',
}

const transaction = {
  date: maybe(text),
  /** A `TransactionStatus`, or one that this version does not know yet. */
  status: text,
  title: text,
  text,
  amount,
  subTitle: text,
  expiryMsg: text,
};

/** A strip of pictures that stands after the row of that number, counted from 1. */
const banners = { position: count, list: [{ image: text, url: text }] };

export const walletPage = {
  transactions: [transaction],
  totalPages: count,
  /** The credits that the guest has. */
  totalPoints: amount,
  banners,
};

export type WalletTransaction = Fitted<typeof transaction>;
export type WalletBanners = Fitted<typeof banners>;
