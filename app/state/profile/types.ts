export interface EntryPoint {
  text: string;
  /** A `ProfileEntryPoint`, or a kind that this version does not know yet. */
  type: string;
  icon: string;
  link: string;
}

/** The guest as the server last described them. A signed-out guest has little more than entries. */
export interface UserData {
  entryPoints?: EntryPoint[];
  fullName?: string;
  firstName?: string;
  lastName?: string;
  email?: string;
  /** Without the country code. */
  mobile?: string;
  countryCode?: string;
  isoCode?: string;
  totalPoints?: number;
  membershipTier?: string;
  membershipDate?: string;
  membershipBenefits?: string[];
  /** In per cent. */
  profileCompleted?: number;
  rateUsBanner?: string;
  whatsAppStatus?: { enabled: boolean; optIn: boolean };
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
  relationshipStatusInfo?: { heading: string; text: string } | null;
}
