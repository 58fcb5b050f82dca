import { data } from '../../http/reply';
import { get } from '../../http/router';
import { type Guest } from '../../world/people';
import { type Feature } from '../feature';

const tiers = [
  { name: 'Blue', benefits: ['5% off every stay', 'Late check-out'], bookings: 0, points: 0 },
  {
    name: 'Silver',
    benefits: ['8% off every stay', 'A drink on arrival', 'Late check-out'],
    bookings: 3,
    points: 500,
  },
  {
    name: 'Gold',
    benefits: ['10% off every stay', 'Breakfast for one', 'A better room when one is free'],
    bookings: 8,
    points: 1500,
  },
  {
    name: 'Platinum',
    benefits: ['12% off every stay', 'Breakfast for two', 'Check-in at any hour'],
    bookings: 15,
    points: 4000,
  },
] as const;

/** Counted since the last review of the tiers. */
const progress = { bookings: 1, points: 300 };

export const membership: Feature = ({ sessions, now }) => [
  // This address is the same on every platform.
  get('/mapi/ios/main/orvaneLanding', (request) => {
    const guest = sessions.find(request);
    return data({
      orvaneUsp: {
        'coins-icon': 'Earn credits',
        'smily-icon': 'Feel at home',
        'gifts-icon': 'Free nights',
      },
      tiers: Object.fromEntries(
        tiers.map(({ name, benefits }, index) => [
          index + 1,
          {
            tierId: index + 1,
            tierName: name.toUpperCase(),
            tierBenefits: benefits,
            requiredToUpgradeBookings: tiers[index + 1]?.bookings ?? 0,
            requiredToUpgradePoints: tiers[index + 1]?.points ?? 0,
            userTier: guest?.tier === name,
          },
        ]),
      ),
      userData: guest ? standing(guest, now()) : invitation,
      info: [
        { icon: 'icon-book', title: 'Book', subTitle: 'in the app or on the phone' },
        { icon: 'icon-earn', title: 'Earn', subTitle: 'credits with every night' },
        { icon: 'icon-redeem', title: 'Redeem', subTitle: 'up to 300 on each stay' },
      ],
    });
  }),
];

const invitation = {
  data: { title: 'Become a member', subTitle: 'Sign in and start as <b>Blue</b>' },
};

function standing({ tier, points }: Guest, now: Date) {
  const place = tiers.findIndex(({ name }) => name === tier);
  const next = tiers[place + 1];
  const missing = next && Math.max(0, next.bookings - progress.bookings);
  return {
    data: {
      title: `You are ${tier}`,
      subTitle: next ? `<b>${missing} stays</b> to ${next.name}` : 'There is nothing above',
      tierId: place + 1,
      ...(next && { nextTierId: place + 2 }),
      zezeVodode: points,
      tierWiseBookings: progress.bookings,
      tierWiseZezeVodode: progress.points,
      noteMsg: 'Counted over 12 months',
    },
    heading: {
      reviewTierText: 'Next review',
      reviewDate: `31 Dec ${now.getUTCFullYear()}`,
      earnedTierText: 'Earned',
      requiredTierName: next?.name ?? tier,
      requiredTierText: 'Needed for ',
    },
  };
}
