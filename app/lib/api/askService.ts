import { limitWait, NetworkLayer, send, ServerError } from '@tarvilo/base';

/**
 * The time limit in milliseconds. It is shorter than the limit of other requests, because the guest
 * waits for the place or route.
 */
const LONGEST_WAIT = 10_000;

/**
 * Sends a request to a service other than the chain's own server. Throws if the service refuses or
 * does not answer.
 */
export async function askService<Answer>(address: string, request?: RequestInit): Promise<Answer> {
  const wait = limitWait(LONGEST_WAIT);
  try {
    const response = await send(address, {
      credentials: 'same-origin',
      ...request,
      signal: wait.signal,
    });
    if (!response.ok) throw new ServerError(`Answered with ${response.status}`);
    return await NetworkLayer.parseResponse<Answer>(response);
  } finally {
    wait.end();
  }
}
