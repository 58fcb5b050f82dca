import { nameFailure } from './nameFailure';

/** Phones store and send the session cookie by themselves. */
export async function send(address: string, settings: RequestInit): Promise<Response> {
  try {
    return await fetch(address, settings);
  } catch (error) {
    throw nameFailure(error, settings.signal);
  }
}
