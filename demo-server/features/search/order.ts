import {
  type Hotel,
  isSoldOut,
  kilometresBetween,
  nightlyPrice,
  type Position,
  type Stay,
} from '../../world';

type Ranked = { hotel: Hotel; soldOutInterjected: boolean };

/** Where a sold-out favourite shows up among the hotels that can be booked. */
const interjectedPlace = 3;

/** Hotels that can be booked come first, whatever the list is sorted by. */
export function inOrder(
  hotels: Hotel[],
  stay: Stay,
  { sort, from }: { sort: string | null; from?: Position },
): Ranked[] {
  const rank = rankBy(sort ?? (from ? 'distance' : 'recommended'), stay, from);
  const sorted = hotels
    .map((hotel) => ({ hotel, rank: rank(hotel) }))
    .sort((one, other) => one.rank - other.rank || one.hotel.id - other.hotel.id)
    .map(({ hotel }) => ({ hotel, soldOutInterjected: false }));
  const available = sorted.filter(({ hotel }) => !isSoldOut(hotel, stay));
  const soldOut = sorted.filter(({ hotel }) => isSoldOut(hotel, stay));

  // Where rooms are short the guest sees early on that it pays to be quick.
  const areRoomsShort = soldOut.length > available.length / 4;
  if (sort === null && areRoomsShort && available.length > interjectedPlace) {
    const [favourite] = soldOut
      .splice(0, 1)
      .map((entry) => ({ ...entry, soldOutInterjected: true }));
    if (favourite) available.splice(interjectedPlace, 0, favourite);
  }
  return [...available, ...soldOut];
}

function rankBy(sort: string, stay: Stay, from?: Position): (hotel: Hotel) => number {
  switch (sort) {
    case 'price_asc':
      return (hotel) => nightlyPrice(hotel, stay);
    case 'price_desc':
      return (hotel) => -nightlyPrice(hotel, stay);
    case 'distance':
      return ({ position, city }) =>
        kilometresBetween(position, from ?? city.landmarks[0].position);
    default:
      return ({ rating, reviewCount }) => -rating * Math.log(Math.max(1, reviewCount));
  }
}
