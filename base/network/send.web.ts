import { NETWORK_LAYER } from '../strings/BaseStrings';

/** Browsers word a lost connection each in their own way: callers get the words of the phones. */
export async function send(address: string, settings: RequestInit): Promise<Response> {
  // A request that cannot be made is a mistake in the call, and fails here with its own words.
  const request = new Request(address, {
    credentials: 'include',
    // Browsers hold a request back while an identical one waits, in case its answer can be kept.
    cache: 'no-store',
    ...settings,
  });
  try {
    return await fetch(request);
  } catch (error) {
    throw error instanceof TypeError ? new Error(NETWORK_LAYER.NETWORK_REQUEST_FAILED) : error;
  }
}
