import { dayAfter, dayText } from '../world';
import { type Guest } from '../world/people';
import { type Guests } from './guests';
import { type Wallet } from './wallet';

/** For the newcomer and for the friend whose code they bring. */
export const welcomeCredits = 100;

export type Referrals = ReturnType<typeof createReferrals>;

/** Who has invited whom. */
export function createReferrals(state: { now: () => Date; guests: Guests; wallet: Wallet }) {
  const { now, guests, wallet } = state;
  return {
    /** A newcomer brings the code of a friend, at sign-in or right after it. */
    accept(guest: Guest, code: string): { showWelcomeScreen: boolean; referralError?: string } {
      const refuse = (referralError: string) => ({ showWelcomeScreen: false, referralError });
      const isNew = guest.memberSince === dayText(dayAfter(now(), 0));
      if (!isNew || guest.invitedWith !== undefined) {
        return refuse('Referral codes are for new guests.');
      }
      const friend = guests.withReferralCode(code);
      if (!friend || friend === guest) return refuse('This referral code does not exist.');
      guest.invitedWith = friend.referralCode;
      wallet.add(guest, { status: 'CREDIT', title: 'Invited by a friend', amount: welcomeCredits });
      wallet.add(friend, {
        ...{ status: 'CREDIT', title: 'Friend signed up', amount: welcomeCredits },
        subTitle: guest.firstName || guest.mobile,
      });
      return { showWelcomeScreen: true };
    },
  };
}
