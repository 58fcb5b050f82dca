/*
 * Builds one list of places from fixed rows and the landmarks of every city. Both sources get the
 * same shape first, then one pass adds the ids.
 */
import { cities } from './cities';
import { type Position } from './geography';
import { slug } from './names';

/** A place that the maps service knows. */
export type MapPlace = {
  /**
   * Made from the name alone: "Ferry Wharf" gets demo-ferry-wharf. Places with equal names would
   * share an id, even in different cities.
   */
  id: string;
  name: string;
  /**
   * Undefined for a place that belongs to no city, such as Ujjwala Caves.
   */
  city?: string;
  state: string;
  position: Position;
};

/**
 * Latitude comes before longitude. Both are plain numbers, so the compiler cannot notice a swap.
 */
type Row = [name: string, city: string | undefined, state: string, lat: number, lon: number];

/** Places that the chain's own search does not know. */
const elsewhere: Row[] = [
  ['Vidyasagar College', 'Madhuvanta', 'Chandrapradesh', 26.8943, 75.8121],
  ['Peacock Garden', 'Madhuvanta', 'Chandrapradesh', 26.9312, 75.7704],
  ['Old Observatory', 'Kesarpur', 'Chandrapradesh', 26.6602, 75.6304],
  ['Botanical Glasshouse', 'Suryanagar', 'Dakshinvan', 12.9507, 77.5848],
  ['Institute of Weaving', 'Suryanagar', 'Dakshinvan', 13.0121, 77.5702],
  ['Film City Gate', 'Mahanagari', 'Sagarkanth', 19.1571, 72.8826],
  ['Ferry Wharf', 'Nilambari', 'Sagarkanth', 15.5003, 73.8302],
  ['Zoological Garden', 'Padmavihar', 'Purvanchal Dwar', 22.5372, 88.3331],
  // Far from every hotel.
  ['Dhruvgaon', 'Dhruvgaon', 'Madhyavan', 21.1466, 79.0889],
  ['Ujjwala Caves', undefined, 'Madhyavan', 20.5524, 75.7004],
];

export const mapPlaces: MapPlace[] = [
  ...elsewhere.map(([name, city, state, latitude, longitude]) => ({
    name,
    city,
    state,
    position: { latitude, longitude },
  })),
  ...cities.flatMap(({ name: city, state, landmarks }) =>
    landmarks.map(({ name, position }) => ({ name, city, state, position })),
  ),
].map((place) => ({ ...place, id: `demo-${slug(place.name)}` }));
