import { MAX_REFERRED_USERS_AVATARS } from '../../constants';

/** Whom to draw of the friends at a level, and how many more there are or may come. */
export function getAvatars(referred: number, referrable: number) {
  const all = Math.max(referred, referrable);
  const shown = Math.min(all, MAX_REFERRED_USERS_AVATARS);
  return {
    areActive: Array.from({ length: shown }, (_, index) => index < referred),
    others: all - shown,
  };
}
