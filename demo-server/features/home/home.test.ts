/*
 * Tests the home page, the reviews and the deals through HTTP requests of a client. They follow
 * the addresses that earlier answers contain, so a button or deal that leads nowhere makes them
 * fail. The client is started anew for each test, because signing in and saving a review change
 * the later answers.
 */
import { type Client, startClient } from '../../testing/client';

const v1 = '/consumer/v1/ios';
type Action = { type: string; endpoint: string };
type Trip = { bookingId: string; actions: Action[] };

let client: Client;
beforeEach(async () => {
  client = await startClient();
});
afterEach(() => client.close());

const home = async () => (await client.get('/consumer/v4/ios/home/details')).body.data;
/**
 * Works only after signing in, because the answer has no `bookings` before that.
 */
const actions = async (): Promise<Action[]> =>
  (await home()).bookings.data.flatMap((trip: Trip) => trip.actions);

test('every button of the trips on the home page works', async () => {
  expect(await home()).not.toHaveProperty('bookings');
  await client.signIn();
  const offered = await actions();
  // The seven types are all that trips.ts can produce. The demo trips must therefore include a
  // past stay, a paid one, one with both payment links and one with only the whole amount.
  expect(new Set(offered.map(({ type }) => type)).size).toBe(7);
  for (const { type, endpoint } of offered) {
    // The helpline is a phone number and not a path, so it cannot be requested.
    if (type === 'HELPLINE') expect(endpoint).toMatch(/^\d+$/);
    else expect([endpoint, (await client.get(`/${endpoint}`)).status]).toEqual([endpoint, 200]);
  }
});

test('a stay can be reviewed once, and then the home page no longer asks for it', async () => {
  await client.signIn();
  const ask = (await actions()).find(({ type }) => type === 'SUBMIT_REVIEW');
  const { hash } = (await client.get(`/${ask?.endpoint}`)).body.data.ratingData;
  const save = () =>
    client.post(`${v1}/reviews/save`, { hash, rating: 5, review: '', categories: [] });
  // The elements of the array are awaited one after the other, so the second save starts when the
  // first has finished.
  expect([(await save()).status, (await save()).status]).toEqual([200, 400]);

  const form = await client.get(`${v1}/reviews/rating/details/${hash}`);
  expect(form.body.data.isReviewAlreadySaved).toBe(true);
  expect((await actions()).map(({ type }) => type)).not.toContain('SUBMIT_REVIEW');
  expect((await client.get(`${v1}/reviews/rating/details/rv-801`)).status).toBe(404);
});

test('every deal has a page, and the list of its hotels contains each hotel once', async () => {
  const { deals, heroDeals } = (await client.get(`${v1}/offers/details`)).body.data;
  const open = async (url: string, page = 1) => {
    const stay = { checkIn: '2027-03-02', checkOut: '2027-03-03' };
    const permalink = url.replace('/deals/', '');
    const answer = await client.get('/consumer/v3/ios/search/deals', { ...stay, page, permalink });
    return answer.body.data;
  };
  const pages = await Promise.all([heroDeals, ...deals.data].map(({ url }) => open(url)));
  expect(new Set(pages.map(({ dealTemplate }) => dealTemplate))).toEqual(
    new Set(['TEXT', 'CITIES', 'PROPERTIES']),
  );
  const [first, second] = [await open('/deals/monsoon'), await open('/deals/monsoon', 2)];
  const urls = [...first.properties, ...second.properties].map(({ url }) => url);
  // 15 different addresses on two pages show that no hotel is repeated or lost where page 1 ends.
  expect([first.totalProperties, new Set(urls).size]).toEqual([15, 15]);
  expect(urls[0]).toMatch(/\.html\?couponCode=MONSOON12$/);
});
