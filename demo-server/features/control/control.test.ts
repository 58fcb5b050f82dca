/*
 * Checks the steering commands from outside, over HTTP. Each test sends an order to the control
 * address and then watches how ordinary calls change. An effect can outlast the call that set it,
 * so every test gets a new server and closes it afterwards.
 */
import { type Client, startClient } from '../../testing/client';

let client: Client;
beforeEach(async () => {
  client = await startClient({ log: () => undefined });
});
afterEach(() => client.close());

/**
 * Returns the answer to the command itself, so that tests can also check refusals.
 */
const steer = (order: unknown) => client.post('/demo/control', order);
const cities = () => client.get('/consumer/v1/android/search/cities');
const home = () => client.get('/consumer/v4/android/home/details');

test('fails the next answers of one address with the given status and message', async () => {
  await steer({ do: 'fail', match: 'search/cities', status: 416, message: 'Full', times: 2 });
  // This call does not match the address, so it succeeds and uses up neither of the two failures.
  // The next two city calls fail and the third works again.
  expect((await home()).status).toBe(200);
  expect(await cities()).toMatchObject({ status: 416, body: { message: 'Full', data: null } });
  expect((await cities()).status).toBe(416);
  expect((await cities()).status).toBe(200);
});

test('answers late, breaks the connection, and recovers', async () => {
  await steer({ do: 'delay', milliseconds: 150, times: 1 });
  const start = Date.now();
  await cities();
  // The limit is 5 milliseconds below the delay, to allow for timers that fire slightly early.
  expect(Date.now() - start).toBeGreaterThanOrEqual(145);

  // Without a number of times the effect lasts until it is cleared. The control address must keep
  // answering meanwhile, or the next command could not end it.
  await steer({ do: 'offline' });
  await expect(cities()).rejects.toThrow('fetch failed');
  await steer({ do: 'clear' });
  expect((await cities()).status).toBe(200);
});

test('damages answers, the same way for the same seed', async () => {
  // Damage may make the call itself fail. The error is then turned into text and compared like any
  // other answer.
  const answer = async (seed: number) => {
    await steer({ do: 'damage', match: 'home/details', seed, times: 1 });
    return home().then(({ body }) => JSON.stringify(body), String);
  };
  const usual = JSON.stringify((await home()).body);
  const answers: string[] = [];
  for (let seed = 1; seed <= 40; seed += 1) answers.push(await answer(seed));
  // Some seeds may lead to the same result, so 41 texts need only more than 30 different values.
  expect(new Set([usual, ...answers]).size).toBeGreaterThan(30);
  expect(answers).not.toContain(usual);
  // The seeds start at 1, so the answer for seed 7 is at index 6.
  expect(await answer(7)).toBe(answers[6]);
  expect(JSON.stringify((await home()).body)).toBe(usual);
});

test('asks for the human check until it is passed', async () => {
  await steer({ do: 'human-check' });
  const refused = await cities();
  expect([refused.status, refused.headers.get('recaptcha_key')]).toEqual([
    429,
    expect.stringMatching(/^6L/),
  ]);
  // The check is passed on an iOS address, yet it also frees the Android address used by cities.
  await client.post('/consumer/v1/ios/request/validation/noredirect', { captchaResponse: 'yes' });
  expect((await cities()).status).toBe(200);
});

test('asks for an upgrade together with the usual answer', async () => {
  await steer({ do: 'soft-upgrade', message: 'Version 2 is here' });
  await steer({ do: 'force-upgrade', times: 1 });
  const { status, headers } = await cities();
  expect([status, headers.get('soft-upgrade'), headers.get('soft-upgrade-msg')]).toEqual([
    200,
    '1',
    'Version 2 is here',
  ]);
  expect(headers.get('force-upgrade')).toBe('1');
  // The forced upgrade was set for one answer only, so the next one no longer has its header.
  expect((await cities()).headers.has('force-upgrade')).toBe(false);
});

test.each([{ do: 'end-sessions' }, { do: 'reset' }])('%j signs the guest out', async (order) => {
  const lines: string[] = [];
  // The first client must be closed here, because afterEach closes only the one that replaces it.
  // The new client keeps the log lines, which contain the password.
  await client.close();
  client = await startClient({ log: (line) => lines.push(line) });
  const phone = { countryCode: '+91', isoCode: 'IN', mobile: '9000000001' };
  await client.post('/consumer/v1/ios/user/login', phone);
  const otp = lines.join().slice(-6);
  await client.post('/consumer/v1/ios/user/validateOtp', { ...phone, otp });
  // Proves that the guest was signed in, so the 401 below must come from the command.
  expect((await client.get('/consumer/v1/ios/user/detail')).status).toBe(200);

  await steer(order);
  expect((await client.get('/consumer/v1/ios/user/detail')).status).toBe(401);
});

test.each([
  ['http://localhost:8081', 200],
  ['https://tarvilo.example', 403],
  ['null', 403],
])('a command from a page of %s gets the status %i', async (origin, status) => {
  const answer = await client.post('/demo/control', { do: 'fail', times: 1 }, { origin });
  // An accepted command makes the next call fail with 500, the status used when none is given. A
  // refused one must leave that call at 200.
  expect([answer.status, (await cities()).status]).toEqual([status, status === 200 ? 500 : 200]);
});

test.each([
  { do: 'explode' },
  { do: 'fail', status: 42 },
  { do: 'delay', times: 0 },
  { do: 'damage', seed: 1.5 },
  { do: 'soft-upgrade', message: 'Two\r\nlines' },
  {},
])('refuses the command %j', async (order) => {
  expect((await steer(order)).status).toBe(400);
  // A refused command must not leave a partial effect behind.
  expect((await cities()).status).toBe(200);
});
