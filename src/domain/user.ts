/** The signed-in person, as the services know them. */
export interface CurrentUser {
  id: string;
  firstname?: string;
  lastname?: string;
  /** Digits without "+". */
  country_code?: string | null;
  /** National digits. */
  phone_number?: string | null;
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
export interface CareCircleMember {
  id?: string;
  firstname?: string;
  lastname?: string;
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
