import { seededRandom, type Random } from '../pictures/random';
import {
  amenities,
  brands,
  policies,
  type AmenityId,
  type BrandName,
  type PolicyId,
} from './chain';
import { cities, type City, type Locality } from './cities';
import { away, type Position } from './geography';
import { slug } from './names';

export type Hotel = {
  id: number;
  name: string;
  slug: string;
  brand: BrandName;
  hotelType: string;
  city: City;
  locality: Locality;
  /** House and street. */
  street: string;
  position: Position;
  rating: number;
  reviewCount: number;
  /** A double room on a quiet weekday, and what is printed on the door, in rupees. */
  tariff: number;
  rackRate: number;
  amenities: AmenityId[];
  policies: PolicyId[];
  /** How many guests its largest rooms take. */
  roomCapacity: 2 | 3;
  /** 0: sold out. */
  freeRooms: number;
};

/** Hotels that are written out because documents and tests name them. */
const known: Record<string, (Partial<Hotel> & { name: string; brand: BrandName })[]> = {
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
      roomCapacity: 3,
      freeRooms: 3,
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
    // The written-out hotels stand in the first localities, one in each.
    const locality = city.localities[given ? index : random.whole(0, city.localities.length - 1)]!;
    const tariff = toFifty(random.between(...brand.price) * city.priceLevel);
    return {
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
      amenities: amenities.filter(({ share }) => random.chance(share)).map(({ id }) => id),
      policies: policies.filter(({ share }) => random.chance(share)).map(({ id }) => id),
      roomCapacity: random.chance(0.6) ? 3 : 2,
      freeRooms: random.chance(city.soldOutShare) ? 0 : random.whole(1, 16),
      ...given,
    };
  });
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
