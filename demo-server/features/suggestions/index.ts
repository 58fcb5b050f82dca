import { json } from '../../http/reply';
import { get } from '../../http/router';
import { hotelPath } from '../../records/hotel';
import { cities, hotels, isFoundBy, type Position, slug } from '../../world';
import { type Feature } from '../feature';

/**
 * The chain's own place search. If it answers `response: false`, the app asks the maps service
 * instead.
 */
export const suggestions: Feature = () => [
  get('/api/auto-suggest/v2', ({ query }) => {
    const text = query.get('query') ?? '';
    const found = suggest(text);
    return json(200, {
      response: found.length > 0,
      suggestions: found,
      query: text,
      tId: `t-${slug(text)}`,
      st: found.length,
      qt: text.length,
    });
  }),
];

type Suggestion = Position & {
  description: string;
  subHeading: string;
  enty: string;
  city: string;
  locality: string;
  ltln: string;
  turl?: string;
};

const mostSuggestions = 10;

const suggest = (text: string): Suggestion[] =>
  entries
    .filter(({ name }) => isFoundBy(text, name))
    .slice(0, mostSuggestions)
    .map(({ suggestion }) => suggestion);

type Entry = { name: string; suggestion: Suggestion };

const entry = (
  name: string,
  position: Position,
  rest: Omit<Suggestion, keyof Position | 'ltln'>,
) => ({
  name,
  suggestion: { ...rest, ...position, ltln: `${position.latitude},${position.longitude}` },
});

/** The suggestions appear in this order: a city comes before a hotel that is named after it. */
const entries: Entry[] = [
  ...cities.map(({ name, state, position }) =>
    entry(name, position, {
      description: name,
      subHeading: state,
      enty: 'city',
      city: name,
      // The app shows the locality in the title of the results.
      locality: name,
    }),
  ),
  ...cities.flatMap((city) =>
    city.localities.map(({ name, position }) =>
      entry(name, position, {
        description: `${name}, ${city.name}`,
        subHeading: 'Locality',
        enty: 'locality',
        city: city.name,
        locality: name,
      }),
    ),
  ),
  ...cities.flatMap((city) =>
    city.landmarks.map(({ name, kind, position }) =>
      entry(name, position, {
        description: name,
        subHeading: city.name,
        enty: kind,
        city: city.name,
        locality: name,
      }),
    ),
  ),
  ...hotels.map((hotel) =>
    entry(hotel.name, hotel.position, {
      description: hotel.name,
      subHeading: `${hotel.locality.name}, ${hotel.city.name}`,
      enty: 'Property',
      city: hotel.city.name,
      locality: hotel.locality.name,
      turl: hotelPath(hotel),
    }),
  ),
];
