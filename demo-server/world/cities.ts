/*
 * Turns short sketches of cities into the full list that the hotels and deals are built from. A
 * sketch fixes the name, the centre and the number of hotels, while the places in the city are
 * scattered round the centre with random numbers seeded by its name. The order of the sketches
 * matters too, because the ids of localities and hotels are calculated from a city's place in the
 * list.
 */
import { seededRandom } from '../pictures/random';
import { away, type Position } from './geography';
import { slug } from './names';

/**
 * A new kind compiles without an entry in `usualDistance`, and its landmarks then lie 0.3 to 4
 * kilometres from the centre.
 */
type LandmarkKind =
  | 'airport'
  | 'beach'
  | 'business_park'
  | 'convention_center'
  | 'hospital'
  | 'metro_station'
  | 'monument'
  | 'railway_station'
  | 'stadium';

/** The landscape around a city. Pictures show it behind the city's hotels. */
export type Setting = 'coast' | 'hills' | 'plain';

export type Locality = { id: number; name: string; position: Position };
type Landmark = { name: string; kind: LandmarkKind; position: Position };

export type City = {
  name: string;
  slug: string;
  state: string;
  position: Position;
  setting: Setting;
  isPopular: boolean;
  /**
   * A city with hotels needs at least one locality, because each hotel is placed in one. The type
   * does not enforce this.
   */
  localities: Locality[];
  /** Distances in the city are measured from the first landmark. */
  landmarks: [Landmark, ...Landmark[]];
  /**
   * May be 0, which gives a city without hotels. Hotel ids leave room for 1000 in each city: one
   * more would get the first id of the next city.
   */
  hotelCount: number;
  /** Share of the hotels without a free room. */
  soldOutShare: number;
  /** The usual prices of the chain are multiplied by this number. */
  priceLevel: number;
};

/**
 * What is left out gets a default in `cities`: the setting is "plain", the city is not popular, 6%
 * of the hotels are sold out and the price level is 1.
 */
type CitySketch = {
  state: string;
  position: [latitude: number, longitude: number];
  hotelCount: number;
  setting?: Setting;
  isPopular?: true;
  soldOutShare?: number;
  /**
   * With 1.35, a brand's price range of 1800 to 3400 becomes 2430 to 4590, and hotel prices drawn
   * from it are then rounded to the nearest 50. A hotel with a fixed tariff keeps that tariff.
   */
  priceLevel?: number;
  localities: string[];
  landmarks: [LandmarkSketch, ...LandmarkSketch[]];
};
type LandmarkSketch = [kind: LandmarkKind, name: string];

/**
 * The key is the city's name, its random seed and the source of its slug. Hotels with fixed values
 * and deals find their city by this name as plain text, so a renamed key still compiles but loses
 * them. Add new cities at the end: one in the middle shifts the ids of all cities after it, and
 * with them the random values on their hotels' pages.
 */
const sketches: Record<string, CitySketch> = {
  Madhuvanta: {
    state: 'Chandrapradesh',
    position: [26.9124, 75.7873],
    hotelCount: 32,
    isPopular: true,
    localities: ['Amrai Bagh', 'Kesar Chowk', 'Chandan Gate', 'Lake Parade', 'Moti Bazaar'],
    landmarks: [
      ['railway_station', 'Madhuvanta Junction'],
      ['monument', 'Chandan Fort'],
      ['airport', 'Madhuvanta Airport'],
      ['hospital', 'Lake Parade Hospital'],
    ],
  },
  Kesarpur: {
    state: 'Chandrapradesh',
    position: [26.6531, 75.6218],
    hotelCount: 14,
    isPopular: true,
    priceLevel: 0.8,
    localities: ['Saffron Road', 'Old Mint', 'Neem Tola'],
    landmarks: [
      ['railway_station', 'Kesarpur Road'],
      ['monument', 'Saffron Stepwell'],
    ],
  },
  Suryanagar: {
    state: 'Dakshinvan',
    position: [12.9716, 77.5946],
    hotelCount: 128,
    isPopular: true,
    priceLevel: 1.15,
    localities: [
      'Silver Oak Layout',
      'Jacaranda Nagar',
      'Banyan Cross',
      'Tank Bund East',
      'Granite Park',
      'Temple Street',
      'Coffee Board Colony',
      'Airfield Road',
    ],
    landmarks: [
      ['metro_station', 'Banyan Cross Metro'],
      ['business_park', 'Granite Tech Park'],
      ['convention_center', 'Suryanagar Convention Hall'],
      ['airport', 'Suryanagar International Airport'],
      ['stadium', 'Jacaranda Stadium'],
    ],
  },
  // This city has enough hotels to test a list of 500 results.
  Mahanagari: {
    state: 'Sagarkanth',
    position: [19.0825, 72.8811],
    setting: 'coast',
    hotelCount: 500,
    isPopular: true,
    priceLevel: 1.35,
    localities: [
      'Lighthouse Point',
      'Cotton Exchange',
      'Seven Wells',
      'Mill Quarter',
      'Fishermans Lane',
      'Salt Pan Road',
      'Palm Beach West',
      'Clock Tower',
      'Creek View',
      'Harbour Gate',
      'Studio Town',
      'Mango Market',
    ],
    landmarks: [
      ['railway_station', 'Mahanagari Central'],
      ['beach', 'Palm Beach'],
      ['business_park', 'Creek View Business Park'],
      ['airport', 'Mahanagari Airport'],
      ['hospital', 'Harbour Hospital'],
      ['metro_station', 'Clock Tower Metro'],
    ],
  },
  Nilambari: {
    state: 'Sagarkanth',
    position: [15.4909, 73.8278],
    setting: 'coast',
    hotelCount: 24,
    isPopular: true,
    priceLevel: 1.2,
    localities: ['Shell Bay', 'Spice Harbour', 'Cashew Hill', 'River Ferry'],
    landmarks: [
      ['beach', 'Shell Bay Beach'],
      ['airport', 'Nilambari Airport'],
      ['monument', 'Old Customs House'],
    ],
  },
  // This hill town is nearly full all year.
  Meghshikhar: {
    state: 'Himavan',
    position: [31.1048, 77.1734],
    setting: 'hills',
    hotelCount: 18,
    isPopular: true,
    soldOutShare: 0.5,
    priceLevel: 1.3,
    localities: ['Cedar Ridge', 'Toy Train Bazaar', 'Apple Valley'],
    landmarks: [
      ['railway_station', 'Meghshikhar Toy Train Station'],
      ['monument', 'Cloud Viewpoint'],
    ],
  },
  Padmavihar: {
    state: 'Purvanchal Dwar',
    position: [22.5726, 88.3639],
    hotelCount: 36,
    isPopular: true,
    localities: ['Tram Depot', 'Book Market', 'Lotus Lake', 'Jute Wharf', 'Park Circle'],
    landmarks: [
      ['metro_station', 'Lotus Lake Metro'],
      ['railway_station', 'Padmavihar Terminus'],
      ['stadium', 'Wharf Stadium'],
    ],
  },
  Rangmahal: {
    state: 'Chandrapradesh',
    position: [24.5854, 73.7125],
    hotelCount: 16,
    priceLevel: 1.25,
    localities: ['Palace Steps', 'Mirror Lake', 'Puppet Lane'],
    landmarks: [
      ['monument', 'Mirror Lake Palace'],
      ['railway_station', 'Rangmahal City'],
    ],
  },
  Shantivan: {
    state: 'Himavan',
    position: [30.0869, 78.2676],
    setting: 'hills',
    hotelCount: 1,
    localities: ['River Camp'],
    landmarks: [['monument', 'Hanging Bridge']],
  },
  // This town has no hotel, but a nearby search finds those in Nilambari.
  Tarangpur: {
    state: 'Sagarkanth',
    position: [15.2832, 73.9862],
    setting: 'coast',
    hotelCount: 0,
    localities: ['Lagoon Side'],
    landmarks: [['beach', 'Tarangpur Beach']],
  },
  // Every hotel here shows one rare case.
  Namunapur: {
    state: 'Madhyavan',
    position: [23.2599, 77.4126],
    hotelCount: 12,
    localities: ['Pattern Square', 'Sample Street'],
    landmarks: [
      ['railway_station', 'Namunapur Junction'],
      ['monument', 'Hall of Models'],
      ['airport', 'Namunapur Airport'],
    ],
  },
};

/**
 * In kilometres from the centre of the city.
 */
const usualDistance: Partial<Record<LandmarkKind, [least: number, most: number]>> = {
  airport: [11, 18],
  business_park: [5, 9],
};

/**
 * The index becomes part of each locality's id: the first city has 101, 102 and so on, and the
 * fourth, Mahanagari, has 401 to 412. The ids stay unique as long as a city has fewer than 100
 * localities.
 */
export const cities: City[] = Object.entries(sketches).map(([name, sketch], index) => {
  // One generator for each city, so that more places in one city do not move those in another.
  const random = seededRandom(name);
  const [latitude, longitude] = sketch.position;
  const centre = { latitude, longitude };
  // Draws a distance in kilometres and then a direction in whole degrees. It stops at 359, because
  // 360 would be the same direction as 0.
  const around = (least: number, most: number) =>
    away(centre, random.between(least, most), random.whole(0, 359));

  const toLandmark = ([kind, landmark]: LandmarkSketch): Landmark => ({
    name: landmark,
    kind,
    position: around(...(usualDistance[kind] ?? [0.3, 4])),
  });
  // Taken apart so that the result still has the type of a list with at least one landmark. A
  // plain `map` over all of them would lose that.
  const [first, ...others] = sketch.landmarks;

  // The order of the fields matters: the localities draw their random positions before the
  // landmarks do. One more locality therefore moves all landmarks of the city, while one more
  // landmark at the end moves nothing else.
  return {
    name,
    slug: slug(name),
    state: sketch.state,
    position: centre,
    setting: sketch.setting ?? 'plain',
    isPopular: sketch.isPopular ?? false,
    localities: sketch.localities.map((locality, place) => ({
      id: (index + 1) * 100 + place + 1,
      name: locality,
      position: around(0.5, 6),
    })),
    landmarks: [toLandmark(first), ...others.map(toLandmark)],
    hotelCount: sketch.hotelCount,
    soldOutShare: sketch.soldOutShare ?? 0.06,
    priceLevel: sketch.priceLevel ?? 1,
  };
});
