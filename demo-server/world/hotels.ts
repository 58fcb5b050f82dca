import { seededRandom, type Random } from '../pictures/random';
import {
  amenities,
  brands,
  membersDiscounts,
  policies,
  type AmenityId,
  type Brand,
  type BrandName,
  type PolicyId,
} from './chain';
import { cities, type City, type Locality } from './cities';
import { away, type Position } from './geography';
import { slug } from './names';
import { buildRoomTypes, mostRoomTypes, type RoomType } from './rooms';
import { showcase } from './showcase';

export type Hotel = {
  id: number;
  name: string;
  slug: string;
  brand: BrandName;
  hotelType: Brand['hotelType'];
  city: City;
  locality: Locality;
  /** The number of the house and the name of the street. */
  street: string;
  position: Position;
  rating: number;
  reviewCount: number;
  /** The price of a double room on a quiet weekday, and the official full price, in rupees. */
  tariff: number;
  rackRate: number;
  amenities: AmenityId[];
  policies: PolicyId[];
  /** How many guests fit into the hotel's largest rooms. */
  roomCapacity: 2 | 3;
  /** 0 if the hotel is sold out. */
  freeRooms: number;
  /** The cheapest room type comes first. */
  roomTypes: [RoomType, ...RoomType[]];
  /** The most rooms in one booking. */
  roomLimit: number;
  /** Signed-in guests pay this percentage less. */
  membersDiscount: number;
  /** The fee for each booking, in rupees. */
  serviceFee: number;
  /** The extra charge for paying at the hotel, in rupees. */
  deskFee: number;
  paymentTypes: PaymentType[];
  pictureCount: number;
  videoCount: number;
  /**
   * If set, every request for this hotel's price fails with this error. The app uses the status to
   * decide what the guest can do next.
   */
  trouble?: { status: number; message: string };
};

export type PaymentType = 'FULL' | 'PART' | 'PAH';

/** A hotel with fixed values. Values that are missing are chosen at random. */
export type GivenHotel = Partial<Omit<Hotel, 'roomTypes'>> & {
  name: string;
  brand: BrandName;
  roomTypeCount?: number;
};

const breakfast: AmenityId = 11;

/** Hotels with fixed values, because documents and tests name them. */
const known: Record<string, GivenHotel[]> = {
  Madhuvanta: [
    {
      id: 50179,
      name: 'Tarvilo Amrai House',
      brand: 'Tarvilo',
      street: '7 Mango Lane',
      rating: 4.5,
      reviewCount: 199,
      tariff: 2850,
      rackRate: 5000,
      policies: [
        'couple_friendly',
        'local_id',
        'foreign_guest',
        'free_cancellation',
        'pay_at_hotel',
      ],
      roomCapacity: 3,
      freeRooms: 3,
      roomTypeCount: 3,
      membersDiscount: 10,
      serviceFee: 0,
      deskFee: 50,
      paymentTypes: ['FULL', 'PART', 'PAH'],
      videoCount: 3,
    },
    {
      id: 50211,
      name: 'Tarvmont Kesar Court',
      brand: 'Tarvmont',
      street: '2 Saffron Road',
      tariff: 3400,
      freeRooms: 0,
    },
  ],
  Namunapur: showcase,
};

// prettier-ignore
const words: [string, ...string[]] = [
  'Neem', 'Champa', 'Mogra', 'Palash', 'Gulmohar', 'Banyan', 'Tulsi', 'Chandan', 'Parijat', 'Juhi',
  'Malati', 'Kadamba', 'Saffron', 'Indigo', 'Marigold', 'Monsoon', 'Sitara', 'Chandni', 'Mayur',
  'Koel', 'Megh', 'Sagar', 'Nadi', 'Peepal', 'Amla', 'Bamboo', 'Copper', 'Lantern', 'Veranda',
  'Tamarind', 'Cardamom', 'Jamun', 'Madhuban', 'Kachnar', 'Sheesham', 'Elaichi',
];

// prettier-ignore
const streets: [string, ...string[]] = [
  'Mango Lane', 'Station Road', 'Temple Street', 'Lake View Road', 'Second Cross', 'Market Road',
  'Garden Street', 'College Road', 'Potters Lane', 'Ring Road', 'Weavers Street', 'Well Street',
];

function buildHotels(city: City, cityIndex: number): Hotel[] {
  const random = seededRandom(`hotels of ${city.name}`);
  const taken = new Set((known[city.name] ?? []).map(({ name }) => name));
  return Array.from({ length: city.hotelCount }, (_, index) => {
    const given = known[city.name]?.[index];
    const brand = brands.find(({ name }) => name === given?.brand) ?? random.pick(brands);
    const name = given?.name ?? freeName(random, brand.name, brand.buildings, taken);
    // The hotels with fixed values are in the first localities, one in each.
    const place = given ? index : random.whole(0, city.localities.length - 1);
    const locality = city.localities[place % city.localities.length]!;
    const tariff = toFifty(random.between(...brand.price) * city.priceLevel);
    return withRooms({
      id: 51_001 + cityIndex * 1000 + index,
      name,
      slug: slug(name),
      brand: brand.name,
      hotelType: brand.hotelType,
      city,
      locality,
      street: `${random.whole(1, 180)} ${random.pick(streets)}`,
      position: away(locality.position, random.between(0.1, 1.4), random.whole(0, 359)),
      rating: Math.round(random.between(3.1, 4.9) * 10) / 10,
      reviewCount: random.whole(12, 900),
      tariff,
      rackRate: toFifty((given?.tariff ?? tariff) * random.between(1.25, 1.9)),
      amenities: amenities
        .filter((one) => ('share' in one ? random.chance(one.share) : brand.name !== 'Tarvlane'))
        .map(({ id }) => id),
      policies: policies.filter(({ share }) => random.chance(share)).map(({ id }) => id),
      roomCapacity: random.chance(0.6) ? 3 : 2,
      freeRooms: random.chance(city.soldOutShare) ? 0 : random.whole(1, 16),
      ...given,
    });
  });
}

type Drawn = Omit<GivenHotel, OwnToPage> & Omit<Hotel, OwnToPage | 'roomTypes'>;
type OwnToPage =
  | 'roomLimit'
  | 'membersDiscount'
  | 'serviceFee'
  | 'deskFee'
  | 'paymentTypes'
  | 'pictureCount'
  | 'videoCount';

/**
 * Adds the values that only the hotel's own page shows. They come from separate random numbers, so
 * that a change here does not change the lists of hotels.
 */
function withRooms(hotel: Drawn & Partial<Pick<Hotel, OwnToPage>>): Hotel {
  const random = seededRandom(`page of ${hotel.id}`);
  const paysAtHotel = hotel.policies.includes('pay_at_hotel');
  const isRefundable = paysAtHotel || hotel.policies.includes('free_cancellation');
  const roomTypeCount = hotel.roomTypeCount ?? random.whole(1, mostRoomTypes - 1);
  const partPay: PaymentType[] = random.chance(0.4) ? ['PART'] : [];
  return {
    roomLimit: 12,
    membersDiscount: random.pick(membersDiscounts),
    serviceFee: hotel.brand === 'Tarvdune' ? 99 : 0,
    deskFee: random.pick([0, 0, 50]),
    paymentTypes: ['FULL', ...partPay, ...(paysAtHotel ? (['PAH'] as const) : [])],
    pictureCount: random.whole(8, 24),
    videoCount: random.pick([0, 0, 1, 2]),
    ...hotel,
    roomTypes: buildRoomTypes(random, {
      ...hotel,
      roomTypeCount,
      isRefundable,
      hasBreakfast: hotel.amenities.includes(breakfast),
    }),
  };
}

function freeName(
  random: Random,
  brand: BrandName,
  buildings: [string, ...string[]],
  taken: Set<string>,
): string {
  let name: string;
  do {
    name = `${brand} ${random.pick(words)} ${random.pick(buildings)}`;
  } while (taken.has(name));
  taken.add(name);
  return name;
}

const toFifty = (rupees: number) => Math.round(rupees / 50) * 50;

export const hotels: Hotel[] = cities.flatMap(buildHotels);
