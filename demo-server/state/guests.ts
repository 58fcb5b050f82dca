/*
 * Keeps the accounts in a map whose key is the normalised phone number, so every access by phone
 * has to go through `phoneKey`. Searches by id or referral code walk through all guests.
 */
import { dayAfter, dayText } from '../world';
import { type Guest, people, type Phone, unknownDetails } from '../world/people';

export type Guests = ReturnType<typeof createGuests>;

/** Everybody who has an account, by phone number. */
export function createGuests() {
  // Each person is copied, so that assigning to a guest's fields leaves `people` as it was for the
  // next call.
  const guests = new Map(people.map((person) => [phoneKey(person), { ...person }]));
  let newestUserId = 1000;

  return {
    find: (phone: Phone): Guest | undefined => guests.get(phoneKey(phone)),

    withId: (userId: number | undefined): Guest | undefined =>
      [...guests.values()].find((guest) => guest.userId === userId),

    // Only the given code is put in capitals, so stored codes must already be in capitals to be
    // found.
    withReferralCode: (code: string): Guest | undefined =>
      [...guests.values()].find(({ referralCode }) => referralCode === code.toUpperCase()),

    remove(guest: Guest) {
      guests.delete(phoneKey(guest));
    },

    register(phone: Phone, name: { firstName: string; lastName: string }, today: Date): Guest {
      newestUserId += 1;
      // Later spreads win, so the phone and name replace any unknown details. The first new guest
      // gets id 1001 and code TARV1001.
      const guest: Guest = {
        ...unknownDetails,
        ...phone,
        ...name,
        userId: newestUserId,
        points: 0,
        tier: 'Blue',
        memberSince: dayText(dayAfter(today, 0)),
        referralCode: `TARV${newestUserId}`,
        hasOwnCode: false,
        whatsAppOptIn: false,
      };
      guests.set(phoneKey(phone), guest);
      return guest;
    },
  };
}

/** Callers send the country code with or without "+". */
export function phoneKey({ countryCode, mobile }: Pick<Phone, 'countryCode' | 'mobile'>): string {
  return `${countryCode.replace('+', '')}-${mobile}`;
}
