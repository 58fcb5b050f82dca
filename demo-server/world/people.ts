/*
 * Describes a guest and holds those who exist from the start. A `Guest` joins the details that
 * guests can edit with the phone and the account data. The starting guests spread `unknownDetails`
 * first and then name only what is known.
 */
import { type TierName } from './membership';

/** The details that guests can change themselves. */
export type PersonalDetails = {
  firstName: string;
  lastName: string;
  email: string;
  /**
   * Dates are text in the order year, month, day, such as 1994-02-18.
   */
  birthDate: string | null;
  gender: 'male' | 'female' | null;
  anniversaryDate: string | null;
  relationshipType: 'SINGLE' | 'MARRIED' | 'COMMITTED' | null;
  nativeCity: string | null;
  partnerCity: string | null;
  enableRelationshipMode: boolean;
  residenceCity: string | null;
  preferredCity: string | null;
  travelType: 'BUSINESS' | 'LEISURE' | null;
};

export type Phone = { countryCode: string; isoCode: string; mobile: string };

export type Guest = PersonalDetails &
  Phone & {
    userId: number;
    points: number;
    /**
     * Stored, not calculated from `points`, so keep both in step: Ishani's 1250 points lie between
     * the 500 for Silver and the 1500 for Gold.
     */
    tier: TierName;
    memberSince: string;
    referralCode: string;
    /** True if the guest has chosen their own referral code. */
    hasOwnCode: boolean;
    /** The friend's code with which the guest joined. */
    invitedWith?: string;
    whatsAppOptIn: boolean;
  };

/**
 * Unknown names and emails are empty strings, other unknown texts are null. Spread this before the
 * known values, because after them it would erase them.
 */
export const unknownDetails: PersonalDetails = {
  firstName: '',
  lastName: '',
  email: '',
  birthDate: null,
  gender: null,
  anniversaryDate: null,
  relationshipType: null,
  nativeCity: null,
  partnerCity: null,
  enableRelationshipMode: false,
  residenceCity: null,
  preferredCity: null,
  travelType: null,
};

/** The first guest, who has trips, credits and friends from the start. */
export const ishani = 901;

/**
 * The second guest sets no last name or email, so both stay empty.
 */
export const people: Guest[] = [
  {
    ...unknownDetails,
    userId: ishani,
    countryCode: '+91',
    isoCode: 'IN',
    mobile: '9000000001',
    firstName: 'Ishani',
    lastName: 'Tolani',
    email: 'ishani@example.in',
    birthDate: '1994-02-18',
    gender: 'female',
    relationshipType: 'COMMITTED',
    nativeCity: 'Madhuvanta',
    partnerCity: 'Kesarpur',
    enableRelationshipMode: true,
    residenceCity: 'Madhuvanta',
    travelType: 'LEISURE',
    points: 1250,
    tier: 'Silver',
    memberSince: '2023-04-11',
    referralCode: 'ISHA12',
    hasOwnCode: false,
    whatsAppOptIn: false,
  },
  {
    ...unknownDetails,
    userId: 902,
    countryCode: '+91',
    isoCode: 'IN',
    mobile: '9000000002',
    firstName: 'Devansh',
    points: 0,
    tier: 'Blue',
    memberSince: '2026-01-05',
    referralCode: 'DEVA07',
    hasOwnCode: true,
    whatsAppOptIn: true,
  },
];
