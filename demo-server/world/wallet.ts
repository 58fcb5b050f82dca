import { dayAfter, dayText } from './stay';

export type Transaction = {
  date: string;
  status: 'CREDIT' | 'DEBIT' | 'UPCOMING' | 'EXPIRED';
  title: string;
  text?: string;
  amount: number;
  subTitle?: string;
  expiryMsg?: string;
};

type Row = [
  daysAgo: number,
  status: Transaction['status'],
  title: string,
  amount: number,
  more?: Pick<Transaction, 'text' | 'subTitle' | 'expiryMsg'>,
];

/** What the first guest has earned and spent, the newest first. It leaves 1250 credits. */
const rows: Row[] = [
  [-6, 'UPCOMING', 'Stay at Tarvilo Amrai House', 142, { text: 'After your stay' }],
  [-20, 'UPCOMING', 'Friend’s first stay', 100, { text: 'When Kavya checks in' }],
  [3, 'CREDIT', 'Scratch card', 75, { expiryMsg: 'Expires in 60 days' }],
  [9, 'CREDIT', 'Friend signed up', 100, { subTitle: 'Kavya M' }],
  [16, 'DEBIT', 'Used for a booking', 250, { subTitle: 'Tarvmont Prepaid Towers' }],
  [24, 'CREDIT', 'Stay in Kesarpur', 118, { expiryMsg: 'Expires in 90 days' }],
  [31, 'EXPIRED', 'Monsoon credits', 150, { text: 'Not used in time' }],
  [38, 'CREDIT', 'Friend signed up', 100, { subTitle: 'Arnav P' }],
  [47, 'CREDIT', 'Review of your stay', 25],
  [55, 'DEBIT', 'Used for a booking', 250, { subTitle: 'Tarvilo Amrai House' }],
  [68, 'CREDIT', 'Stay in Suryanagar', 264],
  [79, 'CREDIT', 'Monsoon credits', 150, { text: 'A present of the season' }],
  [92, 'CREDIT', 'Stay in Nilambari', 311],
  [101, 'DEBIT', 'Used for a booking', 200, { subTitle: 'Tarvdune Gallery Haveli' }],
  [118, 'CREDIT', 'Friend’s first stay', 100, { subTitle: 'Arnav P' }],
  [140, 'CREDIT', 'Stay in Madhuvanta', 207],
  [163, 'EXPIRED', 'Birthday credits', 100],
  [180, 'CREDIT', 'Birthday credits', 100, { text: 'Happy birthday!' }],
  [204, 'CREDIT', 'Stay in Padmavihar', 190],
  [233, 'CREDIT', 'Friend signed up', 100, { subTitle: 'Meher S' }],
  [260, 'CREDIT', 'Stay in Mahanagari', 210],
  [301, 'CREDIT', 'Profile completed', 50],
  [330, 'CREDIT', 'Welcome credits', 100],
];

export const firstTransactions = (userId: number, today: Date): Transaction[] =>
  userId === 901
    ? rows.map(([daysAgo, status, title, amount, more]) => ({
        date: dayText(dayAfter(today, -daysAgo)),
        status,
        title,
        amount,
        ...more,
      }))
    : [];
