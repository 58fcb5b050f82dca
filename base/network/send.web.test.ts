/*
 * Runs the browser's `send` against a demo server on a free port, and replaces `fetch` where a
 * test needs a certain failure or wants to see the request. The server lives from `beforeAll` to
 * `afterAll`, and its log tells the login test the one-time code.
 */
import 'whatwg-fetch';
import { createDemoServer, listenOnFreePort } from '../../demo-server';
import { send } from './send';

const log: string[] = [];
let server: Awaited<ReturnType<typeof listenOnFreePort>>;

beforeAll(async () => {
  server = await listenOnFreePort(createDemoServer({ log: (line) => log.push(line) }));
});

afterAll(() => server.close());

test('a server of another origin gets its session cookie back', async () => {
  const user = `${server.address}/consumer/v1/android/user`;
  const headers = { 'tenant-token': 'app' };
  const post = (service: string, data: object) =>
    send(`${user}/${service}`, { method: 'POST', body: JSON.stringify(data), headers });
  const phone = { countryCode: '+91', isoCode: 'IN', mobile: '9000000001' };

  await post('login', phone);
  // The code is taken from the digits that end the newest log line, so the login must have
  // finished first.
  await post('validateOtp', { ...phone, otp: log.at(-1)?.match(/\d+$/)?.[0] });
  // Nothing from the earlier answers is passed on here, so the session can come back only through
  // the cookie.
  expect((await send(`${user}/detail`, { headers })).status).toBe(200);
});

// The messages of the three browser engines when there is no connection.
test.each(['Failed to fetch', 'NetworkError when attempting to fetch resource.', 'Load failed'])(
  '"%s" becomes the failure text of the phones',
  async (words) => {
    jest.spyOn(globalThis, 'fetch').mockRejectedValueOnce(new TypeError(words));
    await expect(send('https://api.example.in/x', {})).rejects.toThrow('Network request failed');
  },
);

test('the browser itself sets the boundary between the fields of a form', async () => {
  const fetched = jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response());
  const headers = { 'Content-Type': 'multipart/form-data;' };
  await send('https://api.example.in/x', { method: 'POST', headers, body: new FormData() });
  // `send` gives `fetch` one finished `Request` instead of an address and settings, so the headers
  // are read from that object.
  const [request] = fetched.mock.lastCall as [Request];
  expect(request.headers.get('Content-Type')).not.toBe(headers['Content-Type']);
});

// Without a method the request is a GET, which may not have a body. The constructor throws before
// `fetch` runs, so `nameFailure` never replaces the message.
test('an invalid request keeps its own error', async () => {
  await expect(send('https://api.example.in/x', { body: 'text' })).rejects.toThrow(/body/i);
});
