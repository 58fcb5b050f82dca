/*
 * Lists what lies round a hotel for its map: invented restaurants at random distances, and the
 * city's landmarks at distances calculated from their positions.
 */
import { seededRandom } from '../pictures/random';
import { type City } from './cities';
import { kilometresBetween } from './geography';
import { type Hotel } from './hotels';

type Landmark = City['landmarks'][number];

// prettier-ignore
const kitchens: [string, ...string[]] = [
  'Neem Thali', 'Chai & Charcoal', 'Banana Leaf', 'The Copper Pot', 'Dosa Window', 'Kulfi Corner',
  'Lotus Kitchen', 'Two Tandoors', 'Saffron Table', 'Night Market Grill',
];

const travel: Landmark['kind'][] = ['airport', 'metro_station', 'railway_station'];
const sights: Landmark['kind'][] = ['beach', 'monument', 'stadium'];

/** The places near a hotel, in the categories of the hotel's map. The nearest place comes first. */
export function placesNear(hotel: Hotel): Record<string, { name: string; distance: string }[]> {
  // The seed contains the hotel's id, so the restaurants belong to that hotel. All distances are
  // drawn before the first chance, so another kitchen shifts the later draws.
  const random = seededRandom(`kitchens round ${hotel.id}`);
  const restaurants = kitchens
    .map((name) => ({ name, away: random.between(0.1, 4) }))
    .filter(() => random.chance(0.6));
  const landmarks = hotel.city.landmarks.map(({ name, kind, position }) => ({
    name,
    kind,
    away: kilometresBetween(hotel.position, position),
  }));
  // Sorts by the exact distance before rounding: 0.96 and 1.04 both read "1.0 km" but keep their
  // order.
  const inOrder = (places: { name: string; away: number }[]) =>
    places
      .sort((one, other) => one.away - other.away)
      .map(({ name, away }) => ({ name, distance: `${away.toFixed(1)} km` }));
  const ofKinds = (kinds: Landmark['kind'][]) =>
    inOrder(landmarks.filter(({ kind }) => kinds.includes(kind)));

  // A kind that is in neither `sights` nor `travel` lands under Landmarks.
  const categories = {
    Restaurants: inOrder(restaurants),
    'Places to Visit': ofKinds(sights),
    Landmarks: inOrder(
      landmarks.filter(({ kind }) => !sights.includes(kind) && !travel.includes(kind)),
    ),
    Travel: ofKinds(travel),
  };
  // A category without places is left out, so its key may be missing.
  return Object.fromEntries(Object.entries(categories).filter(([, places]) => places.length > 0));
}
