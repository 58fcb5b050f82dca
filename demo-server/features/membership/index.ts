/*
 * Serves the membership page: all tiers with their benefits, and the standing of the guest or an
 * invitation for callers without a session. The tier and the points are read from the guest, while
 * the progress to the next tier is computed from the stays at each request. Nothing here changes a
 * tier.
 */
import { data } from '../../http/reply';
import { get } from '../../http/router';
import { type Booking } from '../../state/bookings';
import { creditRules, creditsEarnedBy, dayAfter, sum } from '../../world';
import { tiers } from '../../world/membership';
import { type Guest } from '../../world/people';
import { type Feature } from '../feature';

export const membership: Feature = ({ sessions, bookings, now }) => [
  // The app uses this address on Android and in browsers, too.
  get('/mapi/ios/main/orvaneLanding', (request) => {
    const guest = sessions.find(request);
    // The stays are counted from 365 days before the current time of the server, which is read at
    // each request.
    const stays = guest ? bookings.staysOf(guest, dayAfter(now(), -365)) : [];
    // The tiers are keyed from 1, so `index + 1` is the number of this tier and also the array
    // index of the next one. The requirements are therefore those for leaving a tier, and the
    // highest tier gets 0.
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
      userData: guest ? standing(guest, stays, now()) : invitation,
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

/**
 * The guest's progress to the next tier. Only the stays of the last year and the credits for these
 * stays count.
 */
function standing({ tier, points }: Guest, stays: Booking[], now: Date) {
  // The guest's tier must be one of the names in `tiers`, because both tier ids are derived from
  // this index.
  const place = tiers.findIndex(({ name }) => name === tier);
  const next = tiers[place + 1];
  // If the next tier needs 10 stays, 4 stays leave 6 missing, and 12 stays leave 0 instead of -2.
  // In the highest tier the value is undefined and not shown.
  const missing = next && Math.max(0, next.bookings - stays.length);
  return {
    data: {
      title: `You are ${tier}`,
      subTitle: next ? `<b>${missing} stays</b> to ${next.name}` : 'There is nothing above',
      tierId: place + 1,
      ...(next && { nextTierId: place + 2 }),
      zezeVodode: points,
      tierWiseBookings: stays.length,
      tierWiseZezeVodode: sum(stays.map(({ price }) => creditsEarnedBy(price.discounted))),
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
