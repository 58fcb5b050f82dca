import { nameFailure } from './nameFailure';

export async function send(address: string, settings: RequestInit): Promise<Response> {
  const headers = new Headers(settings.headers);
  // Let the browser set the type of a form, because only it knows the boundary between the fields.
  if (settings.body instanceof FormData) headers.delete('Content-Type');
  // Create the request outside `try`. An invalid request is a mistake in our code, and must keep
  // its own error.
  const request = new Request(address, {
    credentials: 'include',
    // Without `no-store`, browsers delay a request while an identical request is running, because
    // they want to reuse its answer.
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
