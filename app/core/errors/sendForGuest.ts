import { Toast } from '@tarvilo/base';
import { createSameGuestCheck } from '../sign-in/session';
import { tellFailure } from './tellFailure';

/**
 * Waits for a request that saves what the guest has entered. If the request fails, the guest gets a
 * toast, even after leaving the page. Returns undefined if the request has failed or the guest has
 * signed out in the meantime.
 */
export async function sendForGuest<Reply>(request: Promise<Reply>, otherwise?: string) {
  // Hide the message about the last attempt. Otherwise the guest would think that it belongs to
  // this attempt.
  Toast.hide();
  const isSameGuest = createSameGuestCheck();
  try {
    const reply = await request;
    return isSameGuest() ? reply : undefined;
  } catch (error) {
    if (isSameGuest()) tellFailure(error, otherwise);
    return undefined;
  }
}
