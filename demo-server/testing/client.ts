import { createDemoServer, listenOnFreePort } from '..';
import { type Surroundings } from '../state';

/** A demo server of its own, and a caller that keeps its cookie as the app does. */
export async function startClient(options: Partial<Surroundings> = {}) {
  const { address, close } = await listenOnFreePort(createDemoServer(options));
  let cookie = '';

  const call = async (path: string, init: RequestInit = {}) => {
    const response = await fetch(address + path, { ...init, headers: { cookie } });
    cookie = response.headers.get('set-cookie')?.split(';')[0] ?? cookie;
    return { status: response.status, headers: response.headers, body: await response.json() };
  };

  return {
    close,
    get: (path: string, query: Record<string, string | number> = {}) =>
      call(`${path}?${new URLSearchParams(query as Record<string, string>)}`),
    post: (path: string, body: unknown) =>
      call(path, { method: 'POST', body: JSON.stringify(body) }),
  };
}

export type Client = Awaited<ReturnType<typeof startClient>>;
