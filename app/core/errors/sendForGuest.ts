import { Toast } from '@tarvilo/base';
import { createSameGuestCheck } from '../sign-in/session';
import { tellFailure } from './tellFailure';

/**
 * For what a guest has entered: they hear that it was not saved also when they have left the page, which
 * ends the worker that waits. Nothing comes back after a failure, nor when the guest has changed.
 */
export async function sendForGuest<Reply>(request: Promise<Reply>, otherwise?: string) {
  // What was said of the last attempt would read like the end of this one.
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
