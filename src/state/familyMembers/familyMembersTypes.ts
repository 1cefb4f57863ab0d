/** Somebody close to a client. */
export interface FamilyMember {
  id: string;
  firstname?: string;
  lastname?: string;
  /** Digits without "+". */
  country_code?: string | null;
  phone_number?: string | null;
  email?: string | null;
  relationship?: {
    relation?: string | null;
    is_emergency_contact?: boolean;
    next_of_kin?: boolean;
    care_can_be_discussed?: boolean;
  } | null;
}

export interface FamilyMembersOfRecipient {
  loading: boolean;
  error: boolean;
  familyMembers: FamilyMember[];
}

/** By client. */
export type FamilyMembersState = Partial<Record<string, FamilyMembersOfRecipient>>;
