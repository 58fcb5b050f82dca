import { nameFailure } from './nameFailure';

/** The phone keeps the session cookie by itself. */
export async function send(address: string, settings: RequestInit): Promise<Response> {
  try {
    return await fetch(address, settings);
  } catch (error) {
    throw nameFailure(error, settings.signal);
  }
}
