import { amount, count, type Fitted, flag, needed, optional, text } from '#/lib/api/fit';

const entryPoint = {
  text,
  /** A `ProfileEntryPoint`, or a type that this version does not support. */
  type: needed(text),
  icon: text,
  link: text,
};

/**
 * The guest's profile as the server last sent it. If the guest is signed out, the profile contains
 * little more than `entryPoints`.
 */
export const profile = {
  entryPoints: [entryPoint],
  ...optional({
    fullName: text,
    firstName: text,
    lastName: text,
    email: text,
    /** Without the country code. */
    mobile: text,
    countryCode: text,
    isoCode: text,
    totalPoints: amount,
    membershipTier: text,
    membershipDate: text,
    membershipBenefits: [text],
    /** In per cent. */
    profileCompleted: count,
    rateUsBanner: text,
    relationshipStatusInfo: { heading: text, text },
    whatsAppStatus: { enabled: flag, optIn: flag },
  }),
};

/** The form sends these fields back unchanged, even if they are null. */
interface EditedFields {
  birthDate?: string | null;
  gender?: string;
  anniversaryDate?: string | null;
  relationshipType?: string;
  nativeCity?: string | null;
  partnerCity?: string | null;
  enableRelationshipMode?: boolean;
  residenceCity?: string | null;
  preferredCity?: string | null;
  travelType?: string | null;
}

export type EntryPoint = Fitted<typeof entryPoint>;
export type UserData = Partial<Fitted<typeof profile>> & EditedFields;
