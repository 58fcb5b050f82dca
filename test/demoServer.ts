import { AppInfoLayer, NetworkLayer } from '@tarvilo/base';
import { handleApiResponseErrors } from '#/core/errors/apiHooks';
import { idempotencyOptions } from '#/lib/api/idempotencyOptions';
import { Urls } from '#/lib/api/urls';
import { manifest } from '#/lib/manifest';
import { settings } from '#/lib/settings';
import { createDemoServer, listenOnFreePort } from '../demo-server';

type ServerOptions = Parameters<typeof createDemoServer>[0];

/**
 * Runs a demo server during one suite, and passes its address to `use`. The returned function sends
 * the server the commands of its control page.
 */
function runDemoServer(use: (address: string) => unknown, options?: ServerOptions) {
  let server: Awaited<ReturnType<typeof listenOnFreePort>>;

  const steer = (effect: object) =>
    fetch(`${server.address}/demo/control`, { method: 'POST', body: JSON.stringify(effect) });

  beforeAll(async () => {
    server = await listenOnFreePort(createDemoServer(options));
    await use(server.address);
  });
  afterEach(() => steer({ do: 'reset' }));
  afterAll(() => server.close());

  return steer;
}

/** During the suite, searches for places go to the demo server. */
export const findPlacesInDemo = () =>
  runDemoServer((address) => {
    settings.suggestHost = address;
    settings.placesHost = `${address}/demo/maps`;
    settings.routesHost = settings.placesHost;
  });

/** During the suite, the app's requests go to the demo server. The app handles errors as usual. */
export function callDemoServer() {
  const lines: string[] = [];
  let minutesAhead = 0;

  const steer = runDemoServer(
    (address) => {
      NetworkLayer.getApiResponseErrorHandler(handleApiResponseErrors);
      NetworkLayer.setAPIHeaders(() => ({ 'tenant-token': AppInfoLayer.getTenantToken() }));
      return AppInfoLayer.init({ ...manifest, apiHost: { debug: address, prod: address } });
    },
    {
      log: (line) => lines.push(line),
      now: () => new Date(Date.now() + minutesAhead * 60_000),
    },
  );
  afterEach(() => {
    minutesAhead = 0;
  });

  const lastPassword = () => lines.findLast((line) => line.includes('password'))?.slice(-6) ?? '';

  return {
    steer,
    /** Signs the guest in on the server only, not in the app. */
    async signIn(mobile = '9000000001') {
      const phone = { countryCode: '+91', isoCode: 'IN', mobile };
      const send = (service: string, data: object) =>
        NetworkLayer.post({ service, data, options: idempotencyOptions() });
      await send(Urls.userLogin, phone);
      await send(Urls.validateOtp, { ...phone, otp: lastPassword() });
    },
    /** Moves the server's clock, not the app's. */
    letPass: (minutes: number) => {
      minutesAhead += minutes;
    },
    lastPassword,
  };
}
