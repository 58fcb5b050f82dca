import { citiesMapper, homeMapper, type HomeReply } from './mappers';
import { shortenPoints } from './shortenPoints';

const trip = (checkIn: string, checkOut: string) => ({
  bookingId: 'T1',
  city: 'Goa',
  property: 'Sea View',
  displayCheckIn: '',
  displayCheckOut: '',
  actions: [],
  checkIn,
  checkOut,
});

test('the page keeps the order of the server, without sections for other clients', () => {
  const reply: HomeReply = {
    footer: { msg: 'Sleep well' },
    carouselWidget3: {},
    carouselWidget1: {},
    bannerDisruptionAlert: {},
    bookings: {
      title: 'Your Trips',
      data: [trip('2026-08-14', '2026-08-16'), trip('2026-12-30', '2027-01-02'), trip('soon', '')],
    },
    brands: { data: [{ title: 'Tarvmont', icon: 'a.png', desc: 'Long' }] },
    helplinenumber: '1800',
  };
  const home = homeMapper(reply);
  expect(Object.keys(home)).toEqual([
    'carouselWidget1',
    'bookings',
    'brands',
    'helplinenumber',
    'footerMsg',
  ]);
  expect(
    home.bookings?.data.map(({ displayCheckIn, displayCheckOut }) => [
      displayCheckIn,
      displayCheckOut,
    ]),
  ).toEqual([
    ['Fri, 14 Aug', 'Sun, 16 Aug'],
    ['Wed, 30 Dec 26', 'Sat, 2 Jan 27'],
    ['', ''],
  ]);
  expect(home.brands?.data?.[0]).not.toHaveProperty('desc');
});

test('a malformed list does not remove other sections or cities', () => {
  const city = { name: 'Goa', lat: 15.5, lon: 73.8 };
  const brands = { data: [{ title: 'Tarvmont', bullets: '' }] };
  const lists = { quickSearch: { cities: { 0: city } }, deals: { data: 'none' }, brands };
  const home = homeMapper({ ...lists, graceBookingHour: 'about 4' } as never);
  expect(home.brands?.data?.[0]?.title).toBe('Tarvmont');
  // The app must drop a wrong value, because the pages of all hotels calculate with it.
  expect(home.graceBookingHour).toBeUndefined();
  expect(citiesMapper({ popularCities: null, allCities: [{ name: {} }, city] })).toMatchObject({
    popularCities: [],
    allCities: [{ id: 'Goa', ...city }],
  });
});

test.each([
  [-20, '-20'],
  [999, '999'],
  [1000, '1K'],
  [1299, '1.2K'],
  [99_999, '99.9K'],
  [999_999, '999.9K'],
  [1_000_000, '1M'],
  [1_550_000, '1.5M'],
  [12_000_000, '12M'],
])('%d points are shortened to %s', (points, text) => {
  expect(shortenPoints(points)).toBe(text);
});
