import { MAX_REFERRED_USERS_AVATARS } from '../../constants';

/** Returns the avatars to show, and how many more friends there are or can be. */
export function getAvatars(referred: number, referrable: number) {
  const all = Math.max(referred, referrable);
  const shown = Math.min(all, MAX_REFERRED_USERS_AVATARS);
  return {
    areActive: Array.from({ length: shown }, (_, index) => index < referred),
    others: all - shown,
  };
}
