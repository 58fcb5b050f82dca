import { data } from '../../http/reply';
import { get } from '../../http/router';
import { creditRules, dayAfter } from '../../world';
import { tiers } from '../../world/membership';
import { type Guest } from '../../world/people';
import { type Feature } from '../feature';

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
        {
          icon: 'icon-redeem',
          title: 'Redeem',
          subTitle: `up to ${creditRules.mostPerBooking} on each stay`,
        },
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
      reviewDate: `31 Dec ${dayAfter(now, 0).getUTCFullYear()}`,
      earnedTierText: 'Earned',
      requiredTierName: next?.name ?? tier,
      requiredTierText: 'Needed for ',
    },
  };
}
