import { upgradeSearchRecords } from './legacySearches';

const stay = { checkIn: '2026-05-30', checkOut: '2026-05-31' };
const spot = { lat: 26.9, long: 75.8 };
const position = { latitude: 26.9, longitude: 75.8 };

beforeEach(() => jest.spyOn(console, 'log').mockImplementation());

test.each([
  [
    { title: 'Tarvilo Lake', enty: 'Property', cityName: 'Madhuvanta', turl: '/lake.html' },
    { type: 'gas_search', data: { locality: 'Tarvilo Lake', ...position } },
  ],
  [
    { title: 'Lake', enty: 'Locality', place_id: 'x', tasTracking: { as_query: 'la' } },
    { type: 'tas_search', data: { as_query: 'la', ...position } },
  ],
  [
    { title: 'Fort', place_id: 'x' },
    { type: 'gas_search', data: { locality: 'Fort' } },
  ],
  [{ title: 'Near You' }, { type: 'near_you_search', cardSearchTitle: 'Near you' }],
  [
    { title: 'Lakes', cityName: 'Nilambari' },
    { type: 'quick_search', data: { city: 'Nilambari' } },
  ],
  [{ title: 'Nilambari' }, { type: 'city_search', data: { city: 'Nilambari', ...position } }],
])('%o', (record, expected) => {
  const [upgraded] = upgradeSearchRecords(JSON.stringify([{ ...stay, ...spot, ...record }]));
  expect(upgraded).toMatchObject({
    ...stay,
    guests: 2,
    ...expected,
  });
});
