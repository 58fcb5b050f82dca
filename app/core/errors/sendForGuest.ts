import { Toast } from '@tarvilo/base';
import { createSameGuestCheck } from '../sign-in/session';
import { tellFailure } from './tellFailure';

/**
 * For requests that save what the guest has entered. If the request fails, the guest gets a toast,
 * even after leaving the page. Returns undefined after a failure, or if they have signed out since.
 */
export async function sendForGuest<Reply>(request: Promise<Reply>, otherwise?: string) {
  // Hide the message about the last attempt, or the guest takes it for the result of this one.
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
