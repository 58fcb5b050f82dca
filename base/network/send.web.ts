import { nameFailure } from './nameFailure';

export async function send(address: string, settings: RequestInit): Promise<Response> {
  const headers = new Headers(settings.headers);
  // The browser names the boundary between the fields of a form, unless the type is given.
  if (settings.body instanceof FormData) headers.delete('Content-Type');
  // A request that cannot be made is a mistake in the call, and fails here with its own words.
  const request = new Request(address, {
    credentials: 'include',
    // Browsers hold a request back while an identical one waits, in case its answer can be kept.
    cache: 'no-store',
    ...settings,
    headers,
  });
  try {
    return await fetch(request);
  } catch (error) {
    throw nameFailure(error, settings.signal);
  }
}
