import { limitWait, NetworkLayer, send, ServerError } from '@tarvilo/base';

/** In milliseconds. Whoever asks for a place or a way waits for nothing else meanwhile. */
const LONGEST_WAIT = 10_000;

/** Asks a service beside the chain's API. A refusal is no answer, and neither is silence. */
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
