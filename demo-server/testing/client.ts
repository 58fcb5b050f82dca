/*
 * Talks to a running demo server over HTTP. The requests all go through `call`, which sends the
 * stored cookie and then stores the one it receives, so a request that needs the session must wait
 * until signing in has finished. The server's log lines are collected because signing in reads the
 * password from them.
 */
import { randomUUID } from 'node:crypto';
import { createDemoServer, listenOnFreePort } from '..';
import { type Surroundings } from '../state';

/** Starts a demo server. Returns a client that keeps the session cookie, as the app does. */
export async function startClient(options: Partial<Surroundings> = {}) {
  const lines: string[] = [];
  const log = (line: string) => void lines.push(line);
  // A `log` in `options` replaces the collecting one, and `lastPassword` then returns an empty
  // text.
  const { address, close } = await listenOnFreePort(createDemoServer({ log, ...options }));
  let cookie = '';

  const call = async (path: string, init: RequestInit = {}) => {
    const names = { 'tenant-token': 'test', 'idempotency-key': randomUUID() };
    const headers = { ...init.headers, ...names, cookie };
    const response = await fetch(address + path, { ...init, headers });
    // Keeps only the pair before the first semicolon, such as `tarvilo_session=ab12`. An answer
    // without the header leaves the old cookie in place.
    cookie = response.headers.get('set-cookie')?.split(';')[0] ?? cookie;
    return { status: response.status, headers: response.headers, body: await response.json() };
  };
  const post = (path: string, body: unknown, headers = {}) =>
    call(path, { method: 'POST', body: JSON.stringify(body), headers });
  // Relies on the password being the last six characters of the newest line, so read it before
  // anything else is logged.
  const lastPassword = () => lines.at(-1)?.slice(-6) ?? '';

  return {
    close,
    get: (path: string, query: Record<string, string | number> = {}) =>
      call(`${path}?${new URLSearchParams(query as Record<string, string>)}`),
    post,
    remove: (path: string) => call(path, { method: 'DELETE', body: 'null' }),
    lastPassword,

    async signIn(mobile = '9000000001') {
      const phone = { countryCode: '+91', isoCode: 'IN', mobile };
      await post('/consumer/v1/android/user/login', phone);
      const answer = await post('/consumer/v1/android/user/validateOtp', {
        ...phone,
        otp: lastPassword(),
      });
      return answer.body.data;
    },
  };
}

export type Client = Awaited<ReturnType<typeof startClient>>;
