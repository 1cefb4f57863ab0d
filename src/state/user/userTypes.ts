import type { Agency, CareCircleMember, Identity } from '@/domain/user';

export enum LogoutReason {
  ACCOUNT_INACTIVE = 'ACCOUNT_INACTIVE',
  PHONE_NUMBER_CHANGED = 'PHONE_NUMBER_CHANGED',
  NOT_LINKED_TO_ANY_RECIPIENTS = 'NOT_LINKED_TO_ANY_RECIPIENTS',
  TOKEN_NOT_FOUND = 'TOKEN_NOT_FOUND',
  SWITCHING_AGENCY = 'SWITCHING_AGENCY',
}

/** What the access token lets its holder do at other services. */
export enum Scope {
  ABSENCES_SELF = 'absences.self',
}

export interface FamilyAccess {
  /** Whose access it is, and at which agency. */
  member: string;
  /** They may follow nobody's care any more, and are no carer either. */
  isLost: boolean;
}

export interface UserState {
  /** The app is being opened: nothing but a loading view shows. */
  initLoading: boolean;
  user: {
    /** Absent when nobody is signed in. */
    identity?: Identity;
    familyMember: CareCircleMember;
    scopes: string[];
  };
  agencies: Agency[];
  currentOffset: number;
  pageSize: number;
  isAccountInactive: boolean;
  hasPhoneNumberChanged: boolean;
  hasBeenUnlinkedFromAllRecipients: boolean;
  /** Absent for whoever has never been somebody's family here. Outlives a logout, as it says who is no carer. */
  familyAccess?: FamilyAccess;
}
