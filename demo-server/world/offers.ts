import { type Hotel } from './hotels';
import { nightsOf, type Stay } from './stay';

type Category = 'popular' | 'members' | 'stay-longer';

export type Coupon = {
  code: string;
  category: Category | 'deal';
  heading: string;
  subHeading: string;
  /** The terms as HTML. */
  terms: string;
  icon: string;
  percent?: number;
  rupees?: number;
  prepaidOnly?: true;
  leastNights?: number;
  membersOnly?: true;
  /** Only hotels in this city show the coupon, but guests can enter its code at every hotel. */
  listedIn?: string;
  /** Always refused with this text, which may be empty. */
  refusal?: string;
};

export const offerCategories: Record<Category, { title: string; subTitle?: string }> = {
  popular: { title: 'Best offers', subTitle: 'One per booking' },
  'stay-longer': { title: 'Stay longer', subTitle: 'From three nights' },
  members: { title: 'For members' },
};

const coupons: Coupon[] = [
  {
    code: 'MANGO10',
    category: 'popular',
    heading: '10% off',
    subHeading: 'On every room',
    terms: 'Valid on <b>every day</b>, on the price of the rooms without tax.',
    icon: 'breakfast',
    percent: 10,
  },
  {
    code: 'ADVANCE15',
    category: 'popular',
    heading: '15% off when you pay now',
    subHeading: 'Not for payment at the hotel',
    terms: 'Only for bookings that are <b>paid in advance</b>, in full or in part.',
    icon: 'card',
    percent: 15,
    prepaidOnly: true,
  },
  {
    code: 'NIGHTS20',
    category: 'stay-longer',
    heading: '20% off',
    subHeading: 'Three nights or more',
    terms: 'For stays of three nights or more.',
    icon: 'bed',
    percent: 20,
    leastNights: 3,
  },
  {
    code: 'MEMBER500',
    category: 'members',
    heading: '₹500 off',
    subHeading: 'For signed-in guests',
    terms: 'Sign in to use it.',
    icon: 'guests',
    rupees: 500,
    membersOnly: true,
  },
  {
    code: 'DIWALI25',
    category: 'popular',
    heading: '25% off',
    subHeading: 'Last year’s lights',
    terms: 'Valid until last November.',
    icon: 'fireplace',
    listedIn: 'Namunapur',
    refusal: 'DIWALI25 has expired.',
  },
  {
    code: 'NOWORDS',
    category: 'popular',
    heading: 'Refused without a reason',
    subHeading: 'Shows the app’s own words',
    terms: '',
    icon: 'tick',
    listedIn: 'Namunapur',
    refusal: '',
  },
  // Not listed anywhere: only links of deals contain it.
  {
    code: 'MONSOON12',
    category: 'deal',
    heading: '12% off in the rains',
    subHeading: 'Monsoon deal',
    terms: 'For the hotels of the monsoon deal.',
    icon: 'pool',
    percent: 12,
  },
];

export const findCoupon = (code: string): Coupon | undefined =>
  coupons.find((coupon) => coupon.code === code.trim().toUpperCase());

export const couponsListedBy = (hotel: Hotel): Coupon[] =>
  coupons.filter(({ listedIn = hotel.city.name }) => listedIn === hotel.city.name);

/** The coupon that a hotel applies if the guest has none. */
export const standingCoupon = ({ brand }: Hotel): Coupon | undefined =>
  brand === 'Tarvilo' || brand === 'Tarvdune' ? findCoupon('MANGO10') : undefined;

/** Why a coupon cannot be used, or undefined if it can. */
export function couponRefusal(coupon: Coupon, hotel: Hotel, stay: Stay): string | undefined {
  const { code, leastNights = 1, prepaidOnly, membersOnly, refusal } = coupon;
  if (refusal !== undefined) return refusal;
  if (membersOnly && !stay.isMember) return `Please sign in to use ${code}.`;
  if (nightsOf(stay) < leastNights) return `${code} is for stays of ${leastNights} nights or more.`;
  if (prepaidOnly && !hotel.paymentTypes.includes('FULL')) {
    return `${code} is for bookings that are paid in advance.`;
  }
  return undefined;
}

/** The value of each gift voucher in rupees. The last one is enough for any stay. */
export const giftVouchers: Record<string, number> = {
  GIFT500: 500,
  GIFT1500: 1500,
  GIFTALL: 1_000_000,
};
