import { nameFailure } from './nameFailure';

export async function send(address: string, settings: RequestInit): Promise<Response> {
  const headers = new Headers(settings.headers);
  // Let the browser set the type of a form, because only it knows the boundary between the fields.
  if (settings.body instanceof FormData) headers.delete('Content-Type');
  // Not inside `try`: an invalid request is a mistake in our code, and keeps its own error.
  const request = new Request(address, {
    credentials: 'include',
    // Otherwise browsers delay a request while an identical one runs, to reuse its answer.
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
