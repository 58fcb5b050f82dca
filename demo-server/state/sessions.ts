import { randomBytes } from 'node:crypto';
import { ApiError } from '../http/reply';
import { type ApiRequest } from '../http/request';
import { type Guest } from '../world/people';

const cookieName = 'tarvilo_session';

export type Sessions = ReturnType<typeof createSessions>;

export function createSessions() {
  const guests = new Map<string, Guest>();
  const find = ({ cookies }: ApiRequest) => guests.get(cookies[cookieName] ?? '');

  return {
    count: () => guests.size,
    find,

    /** The signed-in guest. Refuses callers without a session. */
    require(request: ApiRequest): Guest {
      const guest = find(request);
      if (!guest) throw new ApiError(401, 'Please sign in to continue.');
      return guest;
    },

    /** Starts a session. Returns the header that sends its cookie to the caller. */
    open(guest: Guest) {
      const id = randomBytes(24).toString('hex');
      guests.set(id, guest);
      // Not "Secure", because on a local network the app uses plain http.
      return { 'Set-Cookie': `${cookieName}=${id}; Path=/; HttpOnly; SameSite=Lax` };
    },

    close({ cookies }: ApiRequest) {
      guests.delete(cookies[cookieName] ?? '');
      return { 'Set-Cookie': `${cookieName}=; Path=/; HttpOnly; SameSite=Lax; Max-Age=0` };
    },

    closeAllOf(guest: Guest) {
      for (const [id, owner] of guests) if (owner === guest) guests.delete(id);
    },

    closeAll: () => guests.clear(),
  };
}
