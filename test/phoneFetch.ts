const nodeFetch = globalThis.fetch;
const cookies = new Map<string, string>();

/**
 * Node's `fetch` made to behave as on phones: it keeps the session cookie and has their error
 * message.
 */
export async function phoneFetch(address: string, settings: RequestInit = {}): Promise<Response> {
  const { origin } = new URL(address);
  const headers = new Headers(settings.headers);
  headers.set('Cookie', cookies.get(origin) ?? '');
  try {
    const response = await nodeFetch(address, { ...settings, headers });
    const [cookie] = response.headers.getSetCookie();
    if (cookie) cookies.set(origin, cookie.split(';', 1)[0] ?? '');
    return response;
  } catch (error) {
    if ((error as Error).name === 'AbortError') throw error;
    throw new TypeError('Network request failed');
  }
}
