import { type ApiRequest } from '../http/request';
import { benefitsOf } from '../world/membership';
import { type Guest, type PersonalDetails, unknownDetails } from '../world/people';
import { pictureAddress } from './pictures';

const entryPoint = (text: string, type: string) => ({ text, type, icon: '', link: '' });

const openToAll = [entryPoint('Refer & earn', 'referAndEarn'), entryPoint('Loyalty', 'loyalty')];

export const entryPoints = {
  signedOut: openToAll,
  signedIn: [
    entryPoint('Personal info', 'personalInfo'),
    entryPoint('Travellers', 'travellers'),
    entryPoint('GST details', 'gstin'),
    entryPoint('Wallet', 'wallet'),
    entryPoint('Trips', 'trips'),
    ...openToAll,
    entryPoint('Scratch cards', 'scratchCards'),
  ],
};

/** A guest in the format of the profile. The answer to signing in has the same format. */
export function guestRecord(request: ApiRequest, guest: Guest) {
  const { points, tier, memberSince, whatsAppOptIn, ...others } = guest;
  const { referralCode: _, hasOwnCode: __, invitedWith: ___, ...details } = others;
  return {
    ...details,
    totalPoints: points,
    membershipTier: tier,
    membershipDate: memberSince,
    membershipBenefits: benefitsOf(tier),
    profileCompleted: shareFilledIn(guest),
    rateUsBanner: pictureAddress(request, 'poster/rate-us.svg'),
    whatsAppStatus: { enabled: true, optIn: whatsAppOptIn },
    relationshipStatusInfo: {
      heading: 'Why we ask',
      text: 'Some hotels ask couples for two cards from other cities.',
    },
    entryPoints: entryPoints.signedIn,
  };
}

function shareFilledIn(guest: Guest): number {
  const fields = Object.keys(unknownDetails) as (keyof PersonalDetails)[];
  const filledIn = fields.filter((field) => guest[field] !== null && guest[field] !== '');
  return Math.round((filledIn.length / fields.length) * 100);
}
