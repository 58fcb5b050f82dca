import { data } from '../../http/reply';
import { type ApiRequest } from '../../http/request';
import { get, v4 } from '../../http/router';
import { pictureAddress } from '../../records/pictures';
import { brands, cities, graceBookingHour, guestLimits, helpline, hotels } from '../../world';
import { type Feature } from '../feature';

export const home: Feature = () => [
  get(v4('home/details'), (request) => data(homeRecord(request))),
];

/** The order of the keys is the order of the sections on the page. */
const homeRecord = (request: ApiRequest) => ({
  quickSearch: {
    title: 'Quick search',
    subTitle: `${hotels.length} hotels`,
    nearMe: true,
    cities: cities
      .filter(({ isPopular }) => isPopular)
      .map(({ name, slug }) => {
        const picture = pictureAddress(request, `city/${slug}.svg`);
        return { name, icon: picture, img: picture };
      }),
  },
  // Only keeps the place: the app fills in the searches that it remembers.
  recentSearches: true,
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
  helplinenumber: helpline,
  defaultMinGuests: guestLimits.usual,
  defaultMaxGuests: guestLimits.most,
  graceBookingHour,
  footer: { msg: 'Travel light, sleep well.' },
});
