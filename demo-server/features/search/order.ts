import {
  type Hotel,
  isSoldOut,
  kilometresBetween,
  nightlyPrice,
  type Position,
  type Stay,
} from '../../world';

type Ranked = { hotel: Hotel; soldOutInterjected: boolean };

/** This many hotels with free rooms come before the popular sold-out hotel. */
const interjectedPlace = 3;

/** Hotels with free rooms come first, in every order. */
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

  // If many hotels are sold out, show one of them near the top, so that the guest sees that rooms
  // are scarce.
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
