/*
 * Sends requests through the network layer to a demo server on a free port, and checks what
 * callers receive, what is sent and what is logged. `steer` asks the server to treat the next
 * request for the cities in a special way, and the spy on `fetch` supplies answers and failures
 * directly. The layer is one shared object, so its connection state, handlers and headers are set
 * again before each test.
 */
import { createDemoServer, listenOnFreePort } from '../../demo-server';
import { AppInfoLayer } from '../config/AppInfoLayer';
import { ApiResponseError, ServerError } from './errors';
import { NetworkLayer } from './NetworkLayer';

// Replaces the connection library with a set of listeners. `report` plays a change of the
// connection to them, and the function returned by `addEventListener` takes a listener out again.
jest.mock('@react-native-community/netinfo', () => {
  const listeners = new Set<jest.Mock>();
  return {
    // The layer calls this while its module loads, so it must exist.
    configure() {},
    addEventListener(listener: jest.Mock) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    report: (isConnected: unknown, type?: string) =>
      listeners.forEach((listener) => listener({ isConnected, type })),
  };
});

/**
 * The real library has no `report`. `requireMock` returns the same mocked module that the layer
 * uses, so this reaches the layer's listener.
 */
const { report } = jest.requireMock<{
  report: (isConnected: boolean | null, type?: string) => void;
}>('@react-native-community/netinfo');

const cities = 'consumer/v1/android/search/cities';
const phone = { countryCode: '+91', isoCode: 'IN', mobile: '9000000001' };

const fetchSpy = jest.spyOn(globalThis, 'fetch');
const log = jest.spyOn(console, 'warn').mockImplementation();
jest.spyOn(console, 'log').mockImplementation();
/**
 * The sign-in test reads the one-time password from these lines.
 */
const serverLog: string[] = [];
let server: Awaited<ReturnType<typeof listenOnFreePort>>;

beforeAll(async () => {
  // The server must listen first, because its address becomes the API host below. Both builds get
  // the same address, so the kind of build does not matter.
  server = await listenOnFreePort(createDemoServer({ log: (line) => serverLog.push(line) }));
  const anyBuild = { debug: '', prod: '' };
  await AppInfoLayer.init({
    version: '1.2.3',
    'android-version-code': 1,
    ACTUAL_PROD_URL: '',
    DIRECTIONS_API_KEY: '',
    apiHost: { debug: server.address, prod: server.address },
    tenantToken: anyBuild,
    razorpayToken: anyBuild,
    clientId: anyBuild,
  });
});

afterAll(() => server.close());

beforeEach(() => {
  // The layer counts as not connected until its listener hears otherwise, and an earlier test may
  // have reported a lost connection.
  report(true);
  NetworkLayer.setAPIHeaders(() => ({ 'tenant-token': 'app' }));
  NetworkLayer.getResponseHandler(() => {});
  NetworkLayer.getApiResponseErrorHandler(refuseAsTheAppDoes);
  // `mockClear` forgets the recorded calls but keeps the silent implementation.
  log.mockClear();
  fetchSpy.mockClear();
});

/**
 * Reads the server's message through the layer and throws by status: 416 gives an
 * `ApiResponseError`, 503 a `ServerError`. A 204 does not come here, because `response.ok` is true
 * for it; it fails later, when its empty body is parsed.
 */
async function refuseAsTheAppDoes(response: Response, status: number) {
  const { message, data } = await NetworkLayer.parseResponse<{ message: string; data: null }>(
    response,
  );
  throw status < 500
    ? new ApiResponseError(message, data, status)
    : new ServerError(message, data, status);
}

const steer = (effect: object) =>
  NetworkLayer.post({ service: 'demo/control', data: { times: 1, match: cities, ...effect } });

const abort = { signal: AbortSignal.abort() };

/**
 * The response has status 200, so the request fails only when `parseResponse` reads the body.
 */
const cutOff = (error: Error) =>
  new Response(new ReadableStream({ start: (answer) => answer.error(error) }));

/** Shortens the next timeout of `time` milliseconds to 100. */
function endWaitAt(time: number) {
  // Taken before the spy is installed. Otherwise a timer with another delay would make the spy
  // call itself without end.
  const { setTimeout } = globalThis;
  const timers = jest.spyOn(globalThis, 'setTimeout').mockImplementation((end, delay) => {
    // Only the first matching timer is shortened; after it the real function is back.
    if (delay === time) timers.mockRestore();
    return setTimeout(end, delay === time ? 100 : delay);
  });
}

// `effect` goes to the server, `prepare` changes `fetch` or the timers in this process, and
// `error` lists only the fields to compare. Rows that fail without the server's help use a delay
// of 0 as a neutral effect.
test.each([
  {
    what: 'an answer that is no JSON',
    effect: { do: 'fail', status: 204 },
    error: {
      name: 'ServerError',
      message: 'Our apologies, the data has errors, please try one more time',
      data: { type: 'DATA_ERROR' },
      status: undefined,
    },
  },
  {
    what: 'a refusal',
    effect: { do: 'fail', status: 416, message: 'Full' },
    error: { name: 'ApiResponseError', message: 'Full', status: 416 },
  },
  {
    what: 'a failure of the server',
    effect: { do: 'fail', status: 503, message: 'Closed' },
    error: { name: 'ServerError', message: 'Closed', status: 503 },
  },
  {
    what: 'a connection that breaks',
    effect: { do: 'offline' },
    error: {
      name: 'ServerError',
      message: 'Please try again',
      data: { type: 'NETWORK_REQUEST_FAILED' },
    },
  },
  {
    what: 'a request that the phone has timed out',
    effect: { do: 'delay', milliseconds: 0 },
    prepare: () => fetchSpy.mockRejectedValueOnce(new TypeError('Network request timed out')),
    error: { message: 'Please try again', data: { type: 'NETWORK_REQUEST_FAILED' } },
  },
  {
    what: 'a connection that breaks, with the message of another kind of fetch',
    effect: { do: 'delay', milliseconds: 0 },
    prepare: () => fetchSpy.mockRejectedValueOnce(new Error('fetch failed: no route')),
    error: { message: 'Please try again', data: { type: 'NETWORK_REQUEST_FAILED' } },
  },
  {
    what: 'a connection that breaks in the middle of the answer',
    effect: { do: 'delay', milliseconds: 0 },
    prepare: () => fetchSpy.mockResolvedValueOnce(cutOff(new TypeError('network error'))),
    error: { message: 'Please try again', data: { type: 'NETWORK_REQUEST_FAILED' } },
  },
  {
    what: 'a request that is cancelled in the middle of the answer',
    effect: { do: 'delay', milliseconds: 0 },
    // `nameTransportFailure` looks for the name `AbortError` before it compares messages, so this
    // does not count as a lost connection.
    prepare: () => fetchSpy.mockResolvedValueOnce(cutOff(new DOMException('', 'AbortError'))),
    error: { message: 'Something went wrong', data: { type: 'ABORT_ERROR' } },
  },
  {
    what: 'a request that is never answered',
    effect: { do: 'hang' },
    // Must equal the layer's own time limit, or no timer is shortened. When the wait is over, the
    // layer puts a timeout error in place of whatever it caught.
    prepare: () => endWaitAt(60_000),
    error: { message: 'Please try again', data: { type: 'NETWORK_REQUEST_FAILED' } },
  },
  {
    what: 'a cancelled request',
    effect: { do: 'delay', milliseconds: 0 },
    options: abort,
    error: {
      name: 'ServerError',
      message: 'Something went wrong',
      data: { type: 'ABORT_ERROR' },
    },
  },
])('$what fails in its own way, and is logged', async ({ effect, prepare, options, error }) => {
  // `steer` uses `fetch` too, so `prepare` must come after it. Otherwise the steering request
  // would use up the reply meant for the request under test.
  await steer(effect);
  prepare?.();

  await expect(NetworkLayer.get({ service: cities, options })).rejects.toMatchObject(error);

  expect(log).toHaveBeenCalledTimes(1);
  // A GET has no `request` value, and `JSON.stringify` leaves out undefined fields but writes
  // null. The texts are compared, so the order of the fields matters.
  const record = { jsVersion: '1.2.3', url: `${server.address}/${cities}`, response: null };
  expect(log).toHaveBeenCalledWith(
    `API Failure ${JSON.stringify(record)}`,
    expect.objectContaining({ message: expect.any(String) }),
  );
});

test('nothing is sent while the device reports no connection', async () => {
  const offline = {
    name: 'ServerError',
    message: 'Please connect to data or wifi connection',
    data: { type: 'NO_INTERNET', title: 'Not connected to internet' },
  };
  // Null, a state not yet known, blocks requests just as false does.
  for (const isConnected of [false, null]) {
    report(isConnected);
    await expect(NetworkLayer.get({ service: cities })).rejects.toMatchObject(offline);
  }
  expect(fetchSpy).not.toHaveBeenCalled();
  // Requests that were refused before sending are logged as well, one for each state.
  expect(log).toHaveBeenCalledTimes(2);

  // Android reports this before it has checked the connection.
  report(false, 'unknown');
  await expect(NetworkLayer.get({ service: cities })).resolves.toHaveProperty('data');
});

test('the connection is watched again when the app is mounted again', async () => {
  NetworkLayer.unsubscribe();
  report(false);
  // The report no longer reaches the layer, so the state is still the `true` from `beforeEach`.
  expect(NetworkLayer.isNetworkConnected()).toBe(true);

  // `init` adds a listener only if none is active. It also restores the watching for the tests
  // that follow.
  NetworkLayer.init();
  report(false);
  expect(NetworkLayer.isNetworkConnected()).toBe(false);
});

test('if the error handler does not throw, the request returns undefined and logs nothing', async () => {
  // The layer awaits this handler for an error status. If it returns, the request never enters the
  // `catch` block, where failures are logged.
  NetworkLayer.getApiResponseErrorHandler(() => {});
  await expect(NetworkLayer.get({ service: 'consumer/nothing' })).resolves.toBeUndefined();
  expect(log).not.toHaveBeenCalled();
});

test('only a synchronous error of the response handler fails the request', async () => {
  // The layer swallows a rejected promise, so the answer still arrives.
  NetworkLayer.getResponseHandler(async () => {
    throw new Error('later');
  });
  await expect(NetworkLayer.get({ service: cities })).resolves.toHaveProperty('data');

  // This throws inside the `try` block of the request, so the caller gets the error itself.
  NetworkLayer.getResponseHandler(() => {
    throw new Error('at once');
  });
  await expect(NetworkLayer.get({ service: cities })).rejects.toThrow('at once');
});

test('after signing in, later requests belong to the session', async () => {
  const post = (step: string, data: object) =>
    NetworkLayer.post({
      service: `consumer/v1/android/user/${step}`,
      data,
      options: { headers: { 'Idempotency-Key': step } },
    });
  await post('login', phone);
  // The password is the run of digits that ends the newest line, so no other request may come
  // between the two steps.
  await post('validateOtp', { ...phone, otp: serverLog.at(-1)?.match(/\d+$/)?.[0] });
  // The test passes nothing on from the sign-in, so the session must reach this request by itself.
  await expect(
    NetworkLayer.get({ service: 'consumer/v1/android/user/detail' }),
  ).resolves.toMatchObject({ data: { mobile: phone.mobile } });
});

test('secrets are not logged, and the body is sent unchanged', async () => {
  const data = { ...phone, otp: '864209', check: { captchaResponse: 'passed' } };
  const service = 'consumer/v1/android/user/validateOtp?link=plink-1';
  await expect(NetworkLayer.post({ service, data })).rejects.toThrow(ApiResponseError);

  const [line] = log.mock.lastCall ?? [];
  // The phone number shows that the request is in the log and that only the secrets are masked.
  expect(line).toContain(phone.mobile);
  // The replacer visits nested fields too, so `captchaResponse` is masked inside `check`. In the
  // address, `?link=plink-1` becomes `?link=***`.
  expect(line).not.toMatch(/864209|passed|plink/);
  // Values are masked while the log entry is written, not in the caller's object.
  expect(data.otp).toBe('864209');
});

test('lists arrive without nulls', async () => {
  // The 0 must survive, because only null is removed and not every falsy value.
  fetchSpy.mockResolvedValueOnce(Response.json({ data: [null, { cities: ['Goa', null] }, 0] }));
  await expect(NetworkLayer.get({ service: cities })).resolves.toEqual({
    data: [{ cities: ['Goa'] }, 0],
  });
});

test('a body that cannot be written as JSON fails with its own error', async () => {
  const data: Record<string, unknown> = {};
  // `JSON.stringify` throws on an object that contains itself: first for the body, then again for
  // the log entry, which is then written without the request.
  data.itself = data;
  await expect(NetworkLayer.post({ service: cities, data })).rejects.toThrow(/circular/);
  expect(log).toHaveBeenCalledTimes(1);
});

test('with `logErrorToRemote: false` a failure is not logged', async () => {
  const options = { logErrorToRemote: false };
  // The option affects only the log; the caller still gets the error.
  await expect(NetworkLayer.get({ service: 'demo/nothing', options })).rejects.toThrow();
  expect(log).not.toHaveBeenCalled();
});

const form = new FormData();

// Missing data sends no body, but null is sent as the text `null`, and `get` drops its data. Only
// the type with the semicolon passes a form on as it is; without the semicolon the data is written
// as JSON.
test.each([
  ['post', { data: { a: 1 } }, '{"a":1}'],
  ['post', {}, undefined],
  ['delete', { data: null }, 'null'],
  ['get', { data: { a: 1 } }, undefined],
  ['put', { data: form, options: withType('multipart/form-data;') }, form],
  ['patch', { data: { a: 1 }, options: withType('multipart/form-data') }, '{"a":1}'],
] as const)('%s %j sends the body %p', async (method, call, body) => {
  fetchSpy.mockResolvedValueOnce(Response.json({}));
  // Without the prefix, `service` is the whole address.
  await NetworkLayer[method]({ service: 'anywhere', prefixHost: false, ...call });
  const [address, settings] = fetchSpy.mock.lastCall ?? [];
  expect(address).toBe('anywhere');
  expect(settings).toMatchObject({ method: method.toUpperCase() });
  // `toBe` compares identity, so the form must be the very object that the caller passed.
  expect(settings?.body).toBe(body);
});

function withType(type: string) {
  return { headers: { 'Content-Type': type } };
}

test('the headers of a request replace those of the app, which replace the defaults', async () => {
  NetworkLayer.setAPIHeaders(() => ({
    'Cache-Control': 'app',
    'tenant-token': 'app',
    cleverTapId: undefined,
  }));
  fetchSpy.mockResolvedValueOnce(Response.json({}));
  await NetworkLayer.get({ service: cities, options: { headers: { 'tenant-token': 'call' } } });
  // `Cache-Control` shows the app's value winning over the default, and `tenant-token` the
  // request's value winning over the app's. The other two are untouched defaults.
  expect(fetchSpy.mock.lastCall?.[1]?.headers).toEqual({
    'Content-Type': 'application/json',
    Connection: 'keep-alive',
    'Cache-Control': 'app',
    'tenant-token': 'call',
  });
});
