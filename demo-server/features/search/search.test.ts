import { type hotelRecord } from '../../records/hotel';
import { type Client, startClient } from '../../testing/client';

type Hotel = ReturnType<typeof hotelRecord>;
type Query = Record<string, string | number>;

const stay = { checkIn: '2026-08-11', checkOut: '2026-08-12', guests: 2 };
const amraiHouse = { latitude: 26.8992, longitude: 75.7621 };

let client: Client;
beforeAll(async () => {
  client = await startClient();
});
afterAll(() => client.close());

async function search(query: Query) {
  const { status, body } = await client.get('/consumer/v3/android/search/details', {
    ...{ ...stay, page: 1, size: 5 },
    ...query,
  });
  expect([status, body.message]).toEqual([200, undefined]);
  return body.data;
}

async function allPages(query: Query): Promise<{ total: number; hotels: Hotel[] }> {
  const hotels: Hotel[] = [];
  for (let page = 1; ; page += 1) {
    const { properties, totalProperties } = await search({ ...query, page, size: 40 });
    hotels.push(...properties);
    if (properties.length === 0) return { total: totalProperties, hotels };
  }
}

const ids = (hotels: Hotel[]) => hotels.map(({ id }) => id);

test.each([
  ['Madhuvanta', 32],
  ['suryanagar', 128],
  ['Mahanagari', 500],
  ['Meghshikhar', 18],
  ['Shantivan', 1],
  ['Tarangpur', 0],
  ['Atlantis', 0],
])(
  'the results of %s contain each of its %i hotels once, sold-out ones last',
  async (city, count) => {
    const { total, hotels } = await allPages({ city });
    expect(total).toBe(count);
    expect(new Set(ids(hotels)).size).toBe(count);
    const order = hotels.filter((hotel) => !hotel.soldOutInterjected).map(({ soldOut }) => soldOut);
    expect(order).toEqual([...order].sort());
  },
);

test('each hotel of a city has exactly one locality and one brand to filter by', async () => {
  const { filters, totalProperties } = await search({ city: 'Suryanagar' });
  for (const [key, entries] of [
    ['localities', filters.localities],
    ['brandType', filters.brands],
  ]) {
    const counts = await Promise.all(
      entries.map(async ({ id }: { id: string }) => {
        const answer = await search({ city: 'Suryanagar', [key]: id });
        return answer.totalProperties;
      }),
    );
    expect(Math.min(...counts)).toBeGreaterThan(0);
    expect(counts.reduce((sum, count) => sum + count, 0)).toBe(totalProperties);
  }
});

test.each<[Query, (hotel: Hotel) => boolean]>([
  [{ maxPrice: 2500, minPrice: 1500 }, ({ price }) => price >= 1500 && price <= 2500],
  [
    { policies: 'free_cancellation,pay_at_hotel' },
    ({ admissionInfo }) => admissionInfo.length === 2,
  ],
  [{ localities: 'Tank Bund East' }, ({ location }) => location.locality === 'Tank Bund East'],
  [
    { brandType: 'Tarvmont,Tarvdune', maxPrice: 5000 },
    ({ brandType, price }) => ['Tarvmont', 'Tarvdune'].includes(brandType) && price <= 5000,
  ],
])('the filter %j finds exactly the hotels that match it', async (filter, fits) => {
  const { hotels: everywhere } = await allPages({ city: 'Suryanagar' });
  const { hotels: found } = await allPages({ city: 'Suryanagar', ...filter });
  expect(found.length).toBeGreaterThan(0);
  expect(ids(found).sort()).toEqual(ids(everywhere.filter(fits)).sort());
});

test.each<[string, (hotel: Hotel) => number]>([
  ['price_asc', ({ price }) => price],
  ['price_desc', ({ price }) => -price],
  ['distance', ({ location }) => parseFloat(location.distance)],
])('sorts by %s', async (sort, rank) => {
  const { hotels } = await allPages({ city: 'Padmavihar', sort });
  const ranks = hotels.filter(({ soldOut }) => !soldOut).map(rank);
  expect(ranks).toEqual([...ranks].sort((one, other) => one - other));
});

test('a nearby search finds more hotels after the last result, or when a place has none', async () => {
  const { hotels: results } = await allPages({ city: 'Madhuvanta', ...amraiHouse });
  const nearby = await allPages({
    ...{ city: 'Madhuvanta', ...amraiHouse, nearbySearch: 'true', sort: 'distance' },
    excludedProperties: ids(results).join(','),
  });
  expect(new Set(nearby.hotels.map(({ city }) => city))).toEqual(new Set(['Kesarpur']));
  expect(nearby.total).toBe(nearby.hotels.length);

  const fromTarangpur = { latitude: 15.2832, longitude: 73.9862, nearbySearch: 'true' };
  expect((await search({ city: 'Tarangpur', ...fromTarangpur })).totalProperties).toBe(24);
});

test.each(['Madhuvanta', 'amrai bagh', 'Chandan Fort', 'Clock Tower Metro'])(
  'the suggestion for "%s" leads to hotels',
  async (query) => {
    const { body } = await client.get('/api/auto-suggest/v2', { query });
    const { city, locality, latitude, longitude } = body.suggestions[0];
    const { properties } = await search({ city, locality, latitude, longitude });
    expect(properties[0].city).toBe(city);
  },
);

test('finds hotels around a place that only the maps service knows', async () => {
  const own = await client.get('/api/auto-suggest/v2', { query: 'peacock gar' });
  expect(own.body.response).toBe(false);

  const maps = '/demo/maps/v1/places';
  const { body } = await client.post(`${maps}:autocomplete`, { input: 'peacock gar' });
  const { placeId, structuredFormat } = body.suggestions[0].placePrediction;
  const place = await client.get(`${maps}/${placeId}`, { fields: 'location,addressComponents' });
  const { properties } = await search({
    city: place.body.addressComponents[0].longText,
    locality: structuredFormat.mainText.text,
    ...place.body.location,
  });
  expect(properties[0].location.distance).toMatch(/^\d\.\d km from Peacock Garden$/);
});

test('a search for an unknown place in Hindi finds nothing, without an error', async () => {
  const own = await client.get('/api/auto-suggest/v2', { query: 'मधुवन' });
  expect(own.body.suggestions).toEqual([]);
  const maps = await client.post('/demo/maps/v1/places:autocomplete', { input: 'मधुवन' });
  expect([maps.status, maps.body]).toEqual([200, {}]);
});

test('the price depends on weekday, season and number of guests', async () => {
  const price = async (query: Query) => {
    const { hotels } = await allPages({ city: 'Madhuvanta', ...query });
    return hotels.find(({ id }) => id === 50179)?.price ?? NaN;
  };
  const usual = await price({});
  expect(await price({ checkIn: '2026-08-14', checkOut: '2026-08-15' })).toBeGreaterThan(usual);
  expect(await price({ checkIn: '2026-12-15', checkOut: '2026-12-16' })).toBeGreaterThan(usual);
  expect(await price({ guests: 6 })).toBeGreaterThan(2 * usual);
});

test.each<Query>([
  {},
  { city: 'Madhuvanta', checkIn: 'tomorrow' },
  { city: 'Madhuvanta', checkIn: '2026-02-30' },
  { city: 'Madhuvanta', checkOut: '2026-08-11' },
  { city: 'Madhuvanta', page: 0 },
  { latitude: 'north', longitude: 75 },
])('refuses %j and says why', async (query) => {
  const answer = await client.get('/consumer/v3/ios/search/details', {
    ...stay,
    page: 1,
    size: 5,
    ...query,
  });
  expect(answer.status).toBe(400);
  expect(answer.body).toEqual({ message: expect.stringMatching(/\w/), data: null });
});
