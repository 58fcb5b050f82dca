/*
 * Builds the whole home page as one reply, serves the terms of the guarantee and adds the routes
 * behind the buttons of the trips. Most of the page is fixed demo data, and the session decides
 * the rest: the trips and the WhatsApp banner. A section that does not apply is left out as a key
 * and not sent empty.
 */
import { data } from '../../http/reply';
import { type ApiRequest } from '../../http/request';
import { get, v4 } from '../../http/router';
import { banners } from '../../records/banners';
import { dealSections } from '../../records/deals';
import { pictureAddress } from '../../records/pictures';
import { storySection } from '../../records/stories';
import { type DemoState } from '../../state';
import {
  brands,
  cities,
  creditRules,
  graceBookingHour,
  guestLimits,
  helpline,
  hotels,
} from '../../world';
import { type Feature } from '../feature';
import { homeTrips, tripActions } from './trips';

/**
 * Keeps no state of its own. The session and the trips are read again at each request, so a saved
 * review or a payment shows at the next load.
 */
export const home: Feature = (state) => [
  get(v4('home/details'), (request) => data(homeRecord(state, request))),
  get('/demo/guarantee', (request) => data(guaranteeTerms(request))),
  ...tripActions(state),
];

/** The app shows the sections in the order of these keys. */
function homeRecord(state: DemoState, request: ApiRequest) {
  // The page is open to callers without a session, so `guest` may be undefined from here on.
  const guest = state.sessions.find(request);
  // `trips` is undefined in two cases: nobody is signed in, or the guest has no trip to show. Both
  // drop the section.
  const trips = guest && homeTrips(state, guest);
  const { deals, heroDeals } = dealSections(request);
  // Spreading undefined or false adds no key, which is how `bookings` and `bannerWhatsapp`
  // disappear. `!guest?.whatsAppOptIn` is also true without a guest, so callers without a session
  // get the banner.
  return {
    bannerSignup: {
      img: pictureAddress(request, 'poster/sign-up.svg'),
      fullWidth: true,
      action: {
        actionType: 'signup',
        url: '',
        actionTitle: `Sign up and get ${creditRules.signUp} credits`,
      },
    },
    quickSearch: {
      title: 'Quick search',
      subTitle: `${hotels.length} hotels`,
      nearMe: true,
      cities: cities
        .filter(({ isPopular }) => isPopular)
        .map(({ name, slug }) => {
          // The file name comes from the slug, not from the name that the app displays.
          const picture = pictureAddress(request, `city/${slug}.svg`);
          return { name, icon: picture, img: picture };
        }),
    },
    ...(trips && { bookings: trips }),
    // This value only marks the position of the section. The app shows the searches that it has
    // stored itself.
    recentSearches: true,
    ...(!guest?.whatsAppOptIn && {
      bannerWhatsapp: {
        img: pictureAddress(request, 'poster/whatsapp.svg'),
        fullWidth: false,
        action: { actionType: 'whatsappOptIn', url: '' },
      },
    }),
    deals,
    heroDeals,
    bannerGuarantee: banners(request).guarantee,
    brands: {
      data: brands.map(({ name, bullets }) => ({
        title: name,
        icon: pictureAddress(request, `brand/${name.toLowerCase()}.svg`),
        bullets: bullets.map(({ icon, text }) => ({
          icon: pictureAddress(request, `icon/${icon}.svg`),
          text,
        })),
      })),
    },
    bannerReferral: banners(request).referral,
    carouselWidget1: storySection(request),
    helplinenumber: helpline,
    defaultMinGuests: guestLimits.usual,
    defaultMaxGuests: guestLimits.most,
    graceBookingHour,
    footer: { msg: 'Travel light, sleep well.' },
  };
}

function guaranteeTerms(request: ApiRequest) {
  // Gives each bullet the same keys. `contact` stays an empty string unless a number is passed, as
  // for "Call us".
  const bullet = (icon: string, title: string, subTitle: string, contact = '') => ({
    title,
    subTitle,
    contact,
    icon: pictureAddress(request, `icon/${icon}.svg`),
  });
  return {
    title: 'Our promise',
    subTitle: 'Or your money back',
    termsTitle: 'Terms',
    terms: '<p>Valid for <b>all</b> stays that were booked in the app.</p>',
    data: [
      {
        title: 'We promise',
        bullets: [
          bullet('bed', 'A clean room', 'Checked before every arrival'),
          bullet('wifi', 'Wi-Fi that works', 'In your room, not only in the lobby'),
          bullet('breakfast', 'Breakfast on time', 'If your room comes with it'),
        ],
        footerNotes: ['From the first night', 'In every city'],
      },
      {
        title: 'If not',
        bullets: [bullet('guests-on-dark', 'Call us', 'We answer within 15 minutes', helpline)],
      },
    ],
  };
}
