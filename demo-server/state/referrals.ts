/*
 * Pays both sides of an invitation. Every check runs before the first change, so a refused code
 * leaves both guests and their credits as they were.
 */
import { creditRules, dayAfter, dayText } from '../world';
import { type Guest } from '../world/people';
import { type Guests } from './guests';
import { type Wallet } from './wallet';

export type Referrals = ReturnType<typeof createReferrals>;

/** Who has invited whom. */
export function createReferrals(state: { now: () => Date; guests: Guests; wallet: Wallet }) {
  const { now, guests, wallet } = state;
  return {
    /** A new guest enters a friend's code, while signing in or right after it. */
    accept(guest: Guest, code: string): { showWelcomeScreen: boolean; referralError?: string } {
      const refuse = (referralError: string) => ({ showWelcomeScreen: false, referralError });
      const isNew = guest.memberSince === dayText(dayAfter(now(), 0));
      if (!isNew || guest.invitedWith !== undefined) {
        return refuse('Referral codes are for new guests.');
      }
      const friend = guests.withReferralCode(code);
      if (!friend || friend === guest) return refuse('This referral code does not exist.');
      // Set before the credits are added: from here on, the check above refuses a second code.
      // With an invitation worth 100, the guest and the friend get 100 credits each.
      guest.invitedWith = friend.referralCode;
      const credit = { status: 'CREDIT', amount: creditRules.invitation } as const;
      wallet.add(guest, { ...credit, title: 'Invited by a friend' });
      // An empty first name also falls back to the mobile number, which `??` would not do.
      wallet.add(friend, { ...credit, title: `${guest.firstName || guest.mobile} signed up` });
      return { showWelcomeScreen: true };
    },
  };
}
