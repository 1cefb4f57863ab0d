import type {
  AdvanceCarePlanningDecisionInPlace,
  GrantedLastingPowerOfAttorney,
} from '@/domain/careRecipients';
import type { CodeableConcept } from '@/domain/codeableConcepts';

type Text = string | null;

interface AdvanceDecision {
  in_place?: AdvanceCarePlanningDecisionInPlace | null;
  physical_location?: Text;
}

/** A linked client, as the services know them. Never changed on the phone, only replaced by a download. */
export interface CareRecipientRecord {
  id: string;
  agency_id?: string;
  firstname?: string;
  lastname?: string;
  preferred_name?: Text;
  pronouns?: 'HE' | 'SHE' | 'THEY' | null;
  image_url?: Text;
  /** Where the client lives: their days and visits are told in it. */
  timezone?: string;
  date_of_birth?: Text;
  nhs_number?: Text;
  identifiers?: { system: string; value: string }[] | null;
  contact_points?: { system: string; rank?: number; value: string }[] | null;
  address?: {
    formatted_address?: Text;
    access_details?: Text;
    coordinates?: { latitude: number; longitude: number } | null;
  } | null;
  /** Shows one-time codes in the client's home. On the disk its secret lies apart from the record. */
  otp_device?: { id?: string; secret?: string } | null;
  /** The client manages their own medication. */
  self_administer?: boolean | null;

  highlights?: Text;
  allergies?: Text;
  care_grade?: CodeableConcept | null;
  gp_practice_name?: Text;
  gp_practice_identifier?: Text;
  gp_name?: Text;
  gp_phone?: Text;
  pharmacy_name?: Text;
  pharmacy_phone_number?: Text;
  pharmacy_street_address?: Text;
  pharmacy_post_code?: Text;

  ethnicity?: Text;
  religion?: Text;
  culture_and_religion_impact_on_care?: Text;
  gender_identity?: Text;
  sexual_orientation?: Text;
  sexuality_impact_on_care?: Text;
  occupations?: Text;
  important_people?: Text;
  significant_places?: Text;
  other_life_history?: Text;
  routines?: Text;
  dislikes?: Text;
  hobbies?: Text;
  other_preferences?: Text;

  capacity_to_make_decisions?: 'has_capacity' | 'does_not_have_capacity' | 'unable_to_assess' | null;
  lasting_power_of_attorney?: {
    health_and_wellbeing?: GrantedLastingPowerOfAttorney | null;
    financial?: GrantedLastingPowerOfAttorney | null;
    general?: { has_granted?: GrantedLastingPowerOfAttorney | null; location?: Text } | null;
  } | null;
  advance_care_planning?: {
    dnacpr?: AdvanceDecision | null;
    adrt?: AdvanceDecision | null;
    respect?: AdvanceDecision | null;
  } | null;
}

export interface CareRecipientsState {
  residents: CareRecipientRecord[];
  /** When the list was last downloaded, with the phone's offset. */
  residentsLastSyncAt?: string;
  /** The list or one client is being fetched. */
  refreshingRecipients: boolean;
  /** The clients whose tasks stay downloaded while downloads are limited, and whether that download is running. */
  keepSynced: string[];
  keepSyncedLastReset?: string;
  loading: boolean;
  carePlanLimitPopupLastAcknowledgedAt?: string;
}
