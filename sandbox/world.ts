import type { CareCategorySummary, CarePlanFile, RiskAssessment, TaskSchedule } from '@/domain/carePlan';
import type { AgencyPermissions, RecipientPermissionTemplate } from '@/domain/permissions';
import type {
  MedicationScheduleType,
  MedicationSupportType,
  MedicationTimingType,
} from '@/domain/medication';
import type { RegularTaskInstance } from '@/domain/taskInstances';
import type { TimeSlot } from '@/domain/tasks';
import type { VisitStatus } from '@/domain/visits';

/**
 * Everything that the services know. Collections and sets are records by id, so that a merge patch can add,
 * change or remove (null) a single entry. Fields in snake_case go out as they stand.
 */
export interface World {
  name: string;
  tokens: {
    accessSeconds: number;
    refreshSeconds: number;
    /** Access tokens issued before this moment (ISO 8601) are refused, whatever they say of themselves. */
    accessRevokedBefore?: string;
  };
  agencies: Record<string, Agency>;
  people: Record<string, Person>;
  recipients: Record<string, Recipient>;
  visits: Record<string, Visit>;
  tasks: Record<string, TaskInstance>;
  messages: Record<string, Message>;
  shifts: Record<string, Shift>;
  files: Record<string, StoredFile>;
  /** Everything that was ever recorded in visits, in the order of its arrival. */
  events: CollectedEvent[];
  /** Remote flags; one that is absent leaves the app its own default. */
  flags: Record<string, boolean | number | string>;
  latestVersion: {
    latestNativeVersion: string;
    latestDeprecatedVersion: string;
    latestNativeVersionUpdatedAt: number;
  };
}

export type Region = 'GB' | 'DE';

export interface Agency {
  id: string;
  name: string;
  region: Region;
  country: string;
  timezone: string;
  sessions: { time_slot: TimeSlot; start: string; end: string }[];
  visit_starting_early_warning_threshold_in_seconds?: number;
  featureFlags: Record<string, boolean>;
  banner: Banner | null;
}

interface Banner {
  is_active: boolean;
  severity: 'HIGH' | 'MEDIUM' | 'LOW';
  title: string;
  message: string;
  link?: { type: 'tel' | 'url'; value: string };
}

export interface Person {
  id: string;
  firstname: string;
  lastname: string;
  /** Digits without "+". */
  country_code: string;
  phone_number: string;
  email: string;
  image_url: string | null;
  role: string;
  active: boolean;
  shouldResetPasscode: boolean;
  /** Scopes of the access token. */
  scopes: string[];
  settings: {
    PASSCODE_TIMEOUT_IN_SECONDS?: number;
    FUTURE_VISITS_VISIBILITY_DISPLAYED_ON_MOBILE?: string | number;
  };
  /** By agency; the first is the one that a sign-in opens. */
  memberships: Record<string, Membership>;
}

export interface Membership {
  /** The agency has closed the account; the person's other agencies have not. */
  isClosed?: boolean;
  permissions: Partial<Record<AgencyPermissions, boolean>>;
  /** The linked recipients, each with what this person may do for them. */
  recipients: Record<string, Partial<Record<RecipientPermissionTemplate, boolean>>>;
}

export interface Recipient {
  /** What GET /resident answers; more fields may be added freely. */
  record: {
    id: string;
    agency_id: string;
    firstname: string;
    lastname: string;
    image_url?: string | null;
    timezone: string;
    date_of_birth: string;
    address: {
      formatted_address: string;
      access_details: string;
      coordinates: { latitude: number; longitude: number };
    };
    otp_device?: { id: string; secret: string };
    self_administer: boolean;
    [field: string]: unknown;
  };
  settings: { type: string; value: unknown }[];
  familyMembers: FamilyMember[];
  medicalHistory: { id: string; selected_term: string }[];
  banner: Banner | null;
  carePlan: {
    care_category_summaries: CareCategorySummary[];
    files: CarePlanFile[];
    [field: string]: unknown;
  };
  riskAssessments: RiskAssessment[];
  taskSchedules: TaskSchedule[];
  assessments: Assessment[];
}

interface FamilyMember {
  id: string;
  firstname: string;
  lastname: string;
  country_code: string;
  phone_number: string;
  email?: string;
  relationship: {
    relation?: string;
    is_emergency_contact: boolean;
    next_of_kin: boolean;
    care_can_be_discussed: boolean;
  };
}

export interface Assessment {
  /** One entry of the list of assessments. */
  summary: {
    id: string;
    type: string;
    name: string;
    state: 'IN_PROGRESS' | 'COMPLETE' | 'REVIEW_IN_PROGRESS' | 'REVIEW_COMPLETED' | 'DELETED';
    completed_at: string;
    score?: { value: string };
  };
  completed_by: string;
  layout: unknown[];
  questions: unknown[];
  answers: unknown[];
}

export interface Visit {
  id: string;
  source: 'ORVANE' | 'PARTNER';
  status: VisitStatus;
  agency_id: string;
  care_recipient_id: string;
  start_at: string;
  end_at: string;
  is_time_critical: boolean;
  linked_orvane_visit_id: string | null;
  caregivers: VisitCaregiver[];
  /** Ids of the task instances to be done in this visit. */
  taskIds: string[];
}

interface VisitCaregiver {
  id: string;
  actual_start_at: string | null;
  actual_end_at: string | null;
  interaction_type: { label: string } | null;
}

export interface MedicationTask {
  id: string;
  care_recipient_id: string;
  timestamp: string;
  time_slot: TimeSlot;
  task_type: 'medication';
  type: MedicationScheduleType;
  medication_schedule_id: string;
  timing_type: MedicationTimingType;
  rrule: string;
  events: CollectedEvent[];
  product: { id: string; full_name: string; vtm_name: string; route: string };
  dose_size: string;
  support_type: MedicationSupportType;
  note?: string;
  [field: string]: unknown;
}

export type TaskInstance = RegularTaskInstance | MedicationTask;

export interface Message {
  communication_id: string;
  agency_id: string;
  type: string;
  message: string;
  created_by: string;
  created_at: string;
  read_by: Record<string, string>;
  notification_sent: boolean;
  care_recipient_id?: string;
  update_from?: string;
  update_until?: string;
  /** Who gets it. */
  recipients: Record<string, true>;
}

export interface Shift {
  id: string;
  name: string;
  start: string;
  end: string;
  caregiver_id: string;
  agency_id: string;
  note?: string;
  actuals?: Record<string, { check_in?: string; check_out?: string }>;
}

/** A photo on its way: a place is signed for it, its bytes arrive, the sender says that it is complete. */
interface StoredFile {
  id: string;
  filename: string;
  content_type: string;
  /** Whose photo it is. */
  care_recipient_id: string;
  complete: boolean;
}

export interface CollectedEvent {
  id: string;
  event_type: string;
  /** ISO 8601, in any offset. */
  timestamp: string;
  caregiver_id?: string;
  care_recipient_id?: string;
  visit_id?: string | null;
  [field: string]: unknown;
}
