/*
 * Shapes of a client's contacts and of the state that holds them, by client id, next to the
 * progress of their download.
 */
import type { Named } from '@/domain/personNames';
import type { Reachable } from '@/domain/phoneNumbers';
import type { Download } from '../download';

/** Somebody close to a client. */
export interface FamilyMember extends Named, Reachable {
  id: string;
  email?: string | null;
  /**
   * May be missing or null as a whole, and so may the relation in it.
   */
  relationship?: {
    relation?: string | null;
    is_emergency_contact?: boolean;
    next_of_kin?: boolean;
    care_can_be_discussed?: boolean;
  } | null;
}

export interface FamilyMembersOfRecipient extends Download {
  familyMembers: FamilyMember[];
}

/** By client. */
export type FamilyMembersState = Partial<Record<string, FamilyMembersOfRecipient>>;
