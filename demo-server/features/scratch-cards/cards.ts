import { ishani } from '../../world/people';

export type ScratchCard = {
  transactionId: string;
  isScratched: boolean;
  type: 'POINTS' | 'ALLIANCE_VOUCHER' | 'TARV_COUPON';
  icon: string;
  value: string | number;
  name: string;
  share?: { title: string; body: string };
  /** The terms as HTML. */
  terms?: string;
  /** If true, the server answers with an error when the guest scratches this card. */
  fails?: true;
};

const points = {
  type: 'POINTS',
  icon: 'coin',
  name: 'Credits',
} as const;

const voucher = {
  type: 'ALLIANCE_VOUCHER',
  icon: 'restaurant',
  name: 'Neem Thali',
  value: 'NEEM-4471',
  share: { title: 'I won!', body: 'I found a free dessert in a scratch card. Try your luck.' },
  terms: '<p>A free dessert with every <b>thali</b>, until the end of the year.</p>',
} as const;

const coupon = {
  type: 'TARV_COUPON',
  icon: 'bed',
  name: '₹500 off',
  value: 'MEMBER500',
  share: { title: 'I won!', body: 'I found ₹500 off in a scratch card. Try your luck.' },
  terms: '<ul><li>For signed-in guests</li><li>One for each booking</li></ul>',
} as const;

export const firstCards = (userId: number): ScratchCard[] =>
  userId === ishani
    ? [
        { ...points, transactionId: 'sc-1', isScratched: false, value: 75 },
        { ...voucher, transactionId: 'sc-2', isScratched: false },
        { ...coupon, transactionId: 'sc-3', isScratched: false },
        { ...points, transactionId: 'sc-4', isScratched: false, value: 50, fails: true },
        { ...points, transactionId: 'sc-5', isScratched: true, value: 75 },
        { ...voucher, transactionId: 'sc-6', isScratched: true, value: 'NEEM-2093' },
        { ...coupon, transactionId: 'sc-7', isScratched: true },
      ]
    : [];
