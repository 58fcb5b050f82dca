/** What all hotels have in common: brands, amenities, policies and limits. */

export type BrandName = 'Tarvilo' | 'Tarvmont' | 'Tarvlane' | 'Tarvdune';

export type Brand = {
  name: BrandName;
  description: string;
  hotelType: 'Business' | 'Leisure';
  /** Usual price of a double room on a weekday, in rupees. */
  price: [least: number, most: number];
  buildings: [string, ...string[]];
  bullets: { icon: string; text: string }[];
};

export const brands: [Brand, ...Brand[]] = [
  {
    name: 'Tarvmont',
    description: 'Business stays',
    hotelType: 'Business',
    price: [2900, 5200],
    buildings: ['Court', 'Plaza', 'Towers', 'Suites', 'Residency'],
    bullets: [
      { icon: 'wifi', text: 'Fast Wi-Fi' },
      { icon: 'breakfast', text: 'Breakfast from 6 AM' },
      { icon: 'laundry', text: 'Laundry the same day' },
    ],
  },
  {
    name: 'Tarvilo',
    description: 'Comfort for every day',
    hotelType: 'Leisure',
    price: [1800, 3400],
    buildings: ['House', 'Inn', 'Gardens', 'Courtyard', 'Palms'],
    bullets: [
      { icon: 'bed', text: 'Good beds' },
      { icon: 'tv', text: 'Smart TV' },
      { icon: 'ac', text: 'Air conditioning' },
    ],
  },
  {
    name: 'Tarvlane',
    description: 'Small rooms, small prices',
    hotelType: 'Business',
    price: [1100, 1900],
    buildings: ['Corner', 'Rooms', 'Studios', 'Stay', 'Nest'],
    bullets: [
      { icon: 'wifi', text: 'Free Wi-Fi' },
      { icon: 'card', text: 'Check in without a queue' },
      { icon: 'power', text: 'Power backup' },
    ],
  },
  {
    name: 'Tarvdune',
    description: 'Holidays in old and quiet houses',
    hotelType: 'Leisure',
    price: [4200, 8900],
    buildings: ['Haveli', 'Villa', 'Retreat', 'Lodge', 'Manor'],
    bullets: [
      { icon: 'pool', text: 'A pool or a garden' },
      { icon: 'restaurant', text: 'Regional kitchen' },
      { icon: 'fireplace', text: 'An evening by the fire' },
    ],
  },
];

/**
 * `share` is the share of all hotels that have the amenity: with 1, all hotels have it. Without
 * `share`, the brand decides.
 */
export const amenities = [
  { id: 1, name: 'Free Wi-Fi', icon: 'wifi', share: 1 },
  { id: 11, name: 'Breakfast', icon: 'breakfast' },
  { id: 2, name: 'Air Conditioning', icon: 'ac', share: 0.92 },
  { id: 3, name: 'Television', icon: 'tv', share: 0.9 },
  { id: 4, name: 'Power Backup', icon: 'power', share: 0.75 },
  { id: 5, name: 'Lift', icon: 'lift', share: 0.6 },
  { id: 6, name: 'Parking', icon: 'parking', share: 0.55 },
  { id: 7, name: 'Restaurant', icon: 'restaurant', share: 0.45 },
  { id: 8, name: 'Laundry', icon: 'laundry', share: 0.4 },
  { id: 9, name: 'Gym', icon: 'gym', share: 0.2 },
  { id: 10, name: 'Swimming Pool', icon: 'pool', share: 0.15 },
] as const;

export type AmenityId = (typeof amenities)[number]['id'];

export const policies = [
  {
    id: 'couple_friendly',
    name: 'Couple Friendly',
    shortDescription: 'Couples are welcome',
    share: 0.8,
  },
  {
    id: 'local_id',
    name: 'Local ID Accepted',
    shortDescription: 'Guests from the same city are welcome',
    share: 0.7,
  },
  {
    id: 'foreign_guest',
    name: 'Foreign Guests',
    shortDescription: 'Passports are accepted',
    share: 0.5,
  },
  {
    id: 'free_cancellation',
    name: 'Free Cancellation',
    shortDescription: 'Until you check in',
    share: 0.75,
  },
  {
    id: 'pay_at_hotel',
    name: 'Pay @ Hotel',
    shortDescription: 'Book now and pay at the hotel',
    share: 0.65,
  },
] as const;

export type PolicyId = (typeof policies)[number]['id'];

export const stayTimes = { checkIn: '12:00 PM', checkOut: '11:00 AM' };

export const helpline = '18000000000';
/**
 * Until this hour in the morning, guests can still book the night that began the evening before.
 */
export const graceBookingHour = 5;
/** Signed-in guests pay this percentage less. Each hotel has one of these discounts. */
export const membersDiscounts = [0, 5, 10] as const;
export const guestLimits = { usual: 2, most: 24 };
