/*
 * Checks which host, tokens and client id an app start selects from its bundle id, its manifest
 * and the stored developer settings. Each case loads the module afresh through startApp, calls
 * init and then compares the four chosen values in a fixed order. Cases with stored settings must
 * await init, because those are read after the manifest values are set.
 */
import { type AppInfoLayer, type AppManifest } from './AppInfoLayer';

const production = 'https://api.example.in';
const test1 = 'https://test.example.in';

const manifest: AppManifest = {
  version: '5.0.6',
  'android-version-code': 208,
  ACTUAL_PROD_URL: production,
  DIRECTIONS_API_KEY: 'map',
  apiHost: { debug: test1, prod: production },
  tenantToken: { debug: 'debug tenant', prod: 'prod tenant' },
  razorpayToken: { debug: 'debug key', prod: 'prod key' },
  clientId: { debug: 'debug client', prod: 'prod client' },
};

/** Loads the module again, as if an app with this bundle id had just started. */
function startApp(bundleId: string, stored: Record<string, string> = {}) {
  // AppInfoLayer tests the bundle id once, while it loads. So the registry is emptied first, then
  // the mocks are prepared, and only then is the module required.
  jest.resetModules();
  jest.requireMock('react-native-device-info').getBundleId = () => bundleId;
  const storage = jest.requireMock('@react-native-async-storage/async-storage');
  for (const [key, value] of Object.entries(stored)) storage.setItem(key, JSON.stringify(value));
  const fresh = jest.requireActual<{ AppInfoLayer: typeof AppInfoLayer }>('./AppInfoLayer');
  const info = fresh.AppInfoLayer;
  // A function rather than an array, because init changes the values after startApp has returned.
  const chosen = () => [
    info.getApiHost(),
    info.getTenantToken(),
    info.getRazorPayToken(),
    info.getClientId(),
  ];
  return { info, chosen };
}

/**
 * Gives a debug build the production host, which separates the choice by build from the choice by
 * server.
 */
const both = { apiHost: { debug: production, prod: production } };

// The pattern is case-sensitive, so "Debug" counts as production while "debugger" counts as debug.
// In the last row the client id follows the build, but the tokens follow the production host.
test.each([
  ['in.tarvilo.guests', {}, [production, 'prod tenant', 'prod key', 'prod client']],
  ['in.tarvilo.guests.Debug', {}, [production, 'prod tenant', 'prod key', 'prod client']],
  ['in.tarvilo.guests.dev', {}, [test1, 'debug tenant', 'debug key', 'debug client']],
  ['in.tarvilo.debugger', both, [production, 'prod tenant', 'prod key', 'debug client']],
])('%s with %j uses its host, and the tokens of that host', (bundleId, changes, expected) => {
  const { info, chosen } = startApp(bundleId);
  // Not awaited on purpose: the manifest values must be in place as soon as init returns its
  // promise.
  info.init({ ...manifest, ...changes });
  expect(chosen()).toEqual(expected);
});

test('settings from the developer options count in debug builds only', async () => {
  const stored = { ACTIVE_HOST: 'https://mine.example.in' };
  const debug = startApp('in.tarvilo.guests.dev', stored);
  await debug.info.init(manifest);
  // The tokens stay on their debug values because no token is stored, so the manifest's choice
  // serves as the fallback.
  expect(debug.chosen()).toEqual([stored.ACTIVE_HOST, 'debug tenant', 'debug key', 'debug client']);

  const release = startApp('in.tarvilo.guests', stored);
  await release.info.init(manifest);
  expect(release.chosen()[0]).toBe(production);
});

test('names the keys that are missing in a manifest, and still returns its version', async () => {
  const { info, chosen } = startApp('in.tarvilo.guests');
  const { apiHost, razorpayToken, ...rest } = manifest;
  await expect(info.init(rest as AppManifest)).rejects.toThrow(
    /^Following key\(s\) are missing from your app's .+ file - apiHost, razorpayToken$/,
  );
  // The check throws before any of the four values is assigned, but after the manifest is kept, so
  // the version is still known.
  expect(chosen()).toEqual([undefined, undefined, undefined, undefined]);
  expect(info.getJsVersion()).toBe('5.0.6');
});
