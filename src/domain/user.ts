import type { Named } from './personNames';
import type { Reachable } from './phoneNumbers';

/** The signed-in person, as the services know them. */
export interface CurrentUser extends Named, Reachable {
  id: string;
  email?: string | null;
  image_url?: string | null;
  agency_id?: string;
  agency_timezone?: string;
  agency_country?: string;
  intercom_user_hash_android?: string;
}

export interface Identity {
  user: CurrentUser;
  /** In one of the forms that the permission checker reads. */
  permissions?: unknown;
}

/** What a person is to their care circle. */
export interface CareCircleMember extends Named {
  id?: string;
  image_url?: string | null;
  profilePictureIsLoading?: boolean;
}

export interface SignedInUser {
  identity: Identity;
  familyMember?: CareCircleMember;
}

export interface Agency {
  id: string;
  name: string;
}
