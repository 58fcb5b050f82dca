export enum TransactionStatus {
  CREDIT = 'CREDIT',
  DEBIT = 'DEBIT',
  UPCOMING = 'UPCOMING',
  EXPIRED = 'EXPIRED',
}

export interface WalletTransaction {
  date?: string;
  status: TransactionStatus;
  title: string;
  text?: string;
  amount: number;
  subTitle?: string;
  expiryMsg?: string;
}

/** A strip of pictures that stands after the row of that number, counted from 1. */
export interface WalletBanners {
  position: number;
  list: { image: string; url: string }[];
}

export interface WalletPage {
  transactions?: WalletTransaction[];
  totalPages: number;
  totalPoints: number;
  banners?: WalletBanners;
}
