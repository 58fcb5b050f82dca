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

/** Pictures below the transaction at `position`, counted from 1. */
const banners = { position: count, list: [{ image: text, url: text }] };

export const walletPage = {
  transactions: [transaction],
  totalPages: count,
  /** The guest's credits. */
  totalPoints: amount,
  banners,
};

export type WalletTransaction = Fitted<typeof transaction>;
export type WalletBanners = Fitted<typeof banners>;
