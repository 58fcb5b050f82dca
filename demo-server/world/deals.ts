import { cities } from './cities';
import { hotels, type Hotel } from './hotels';

type DealCity = { title: string; subTitle?: string; city: string; link: string };

export type Deal = {
  slug: string;
  title: string;
  /** The terms as HTML. */
  terms: string;
  /** The text of a button that opens the search. */
  button?: string;
  cities?: DealCity[];
  hotels?: Hotel[];
  couponCode?: string;
};

const inCities = (names: string[], count: number): Hotel[] =>
  hotels
    .filter(({ city, freeRooms }) => names.includes(city.name) && freeRooms > 1)
    .slice(0, count);

const hotelsIn = (name: string) =>
  `${cities.find((city) => city.name === name)?.hotelCount ?? 0} hotels`;

/** The first deal is the deal of the week. The app shows the other deals in pairs. */
export const deals: [Deal, ...Deal[]] = [
  {
    slug: 'first-stay',
    title: 'Your first stay',
    terms:
      '<p>Guests who book for the first time get <b>100 credits</b> back after their stay.</p>' +
      '<ul><li>One for each guest</li><li>In every hotel of the chain</li></ul>',
    button: 'Find a hotel',
  },
  {
    slug: 'monsoon',
    title: 'Monsoon',
    terms: '<p>12% off near the sea with <b>MONSOON12</b>, as long as it rains.</p>',
    hotels: inCities(['Nilambari'], 15),
    couponCode: 'MONSOON12',
  },
  {
    slug: 'old-towns',
    title: 'Old towns',
    terms: '<p>All year round, in four old towns.</p>',
    cities: [
      {
        title: 'Madhuvanta',
        subTitle: hotelsIn('Madhuvanta'),
        city: 'madhuvanta',
        link: '/deals/madhuvanta',
      },
      {
        title: 'Kesarpur',
        subTitle: hotelsIn('Kesarpur'),
        city: 'kesarpur',
        link: '/hotels-in-kesarpur',
      },
      { title: 'Rangmahal', city: 'rangmahal', link: '/hotels-in-rangmahal' },
      {
        title: 'Padmavihar',
        subTitle: hotelsIn('Padmavihar'),
        city: 'padmavihar',
        link: '/hotels-in-padmavihar',
      },
    ],
  },
  {
    slug: 'long-weekend',
    title: 'Long weekend',
    terms: '<p>20% off three nights or more with <b>NIGHTS20</b>.</p>',
    hotels: inCities(['Kesarpur', 'Rangmahal'], 6),
    couponCode: 'NIGHTS20',
  },
  {
    slug: 'early-bird',
    title: 'Early bird',
    terms: '<p>Whoever books <b>60 days</b> ahead chooses the room.</p>',
  },
  // The list of deals does not contain this deal. Guests reach it only from the deal "Old towns".
  {
    slug: 'madhuvanta',
    title: 'Madhuvanta',
    terms: '<p>Ten houses round the fort.</p>',
    hotels: inCities(['Madhuvanta'], 10),
    couponCode: 'MANGO10',
  },
];

export const listedDeals = deals.slice(1, 5);
