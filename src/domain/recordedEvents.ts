import type { AutomaticVisitSubmissionReason } from './automaticVisitSubmission';
import type { CodeableConcept } from './codeableConcepts';
import type { ConcernType } from './concerns';
import type { EventMedia } from './media';
import type {
  MedicationNotFullyAdministeredReasons,
  MedicationNotObservedReasons,
  MedicationScheduleType,
} from './medication';
import type { PresenceProofs, PresenceVerificationMethod } from './presenceVerification';
import type { RegularTaskOutcomeReason } from './tasks';

/* What carers record, by the kind of event. An optional field is left out when there is nothing to say. */

interface Noted {
  note?: string;
}

/** Decimals of the measured value. */
interface Precise extends Noted {
  value_precision: 1;
}

interface Ketones extends Precise {
  ketones_mmol_per_litre: number;
}

interface DoseFields extends Noted {
  task_instance_id: string;
  medication_type: MedicationScheduleType;
  /** Why nobody saw whether it was taken. */
  reason?: keyof typeof MedicationNotObservedReasons;
  /** Why it was not fully taken; null for what was taken of a pack. */
  medication_failure_reason?: MedicationNotFullyAdministeredReasons | null;
}

export interface SingleDose extends DoseFields {
  dose_size: string;
  medical_product_id: string;
  expected_dose_timestamp?: undefined;
}

/** One medicine of a blister pack. */
export interface BlisterDose extends DoseFields {
  medication_type: 'BLISTER';
  /** When the pack was due. */
  expected_dose_timestamp: string;
  dose_size?: undefined;
  medical_product_id?: undefined;
}

type Dose = SingleDose | BlisterDose;

/** The answer to "were the medicines taken?", which names none of them. */
type MedicationAnswer = Noted & Partial<Record<Exclude<keyof Dose, 'note'>, undefined>>;

/** What a carer observes during a visit. */
export interface ObservationFields {
  general_observation: { note: string; media?: EventMedia[] };
  physical_health_observation: { note: string };
  mental_health_observation: { note: string };
  mood_observation: Noted & { mood: 'happy' | 'okay' | 'sad' | 'bored' };

  heart_rate_observation: Noted & { beats_per_minute: number };
  blood_pressure_observation: Noted & {
    systolic_blood_pressure_mmhg: number;
    diastolic_blood_pressure_mmhg?: number;
  };
  body_temperature_observation: Precise & { temperature_degrees_celsius: number };
  respiratory_rate_observation: Noted & { breaths_per_minute: number };
  blood_oxygen_saturation_observation: Noted & { oxygen_saturation_percent: number };
  exhaled_carbon_dioxide_observation: Precise & { co2_partial_pressure_kpa: number };
  blood_glucose_observation: Precise & { glucose_mmol_per_litre: number };
  blood_ketones_observation: Ketones;
  urine_ketones_observation: Ketones;
  blood_coagulation_time_inr_observation: Precise & { international_normalized_ratio: number };
  weight_observation: Noted & { weight_kg: number };
  seizure_observation: {
    /** ISO 8601. */
    duration: string;
    started_at: string;
    observations_pre_seizure?: string;
    observations_during_seizure?: string;
    observations_post_seizure?: string;
    treatment?: string;
  };

  fluid_intake_observation: Noted & {
    /** Whether the carer saw it being drunk. */
    observed: boolean;
    consumed_volume_ml: number;
    fluid: 'regular' | 'caffeinated' | 'alcoholic';
    fluid_code?: CodeableConcept;
    route?: CodeableConcept;
  };
  food_intake_observation: {
    observed: boolean;
    meal: 'snack' | 'meal';
    consumed_percent?: 0 | 25 | 50 | 75 | 100;
    note: string;
  };
  toilet_visit_recorded: {
    observed: boolean;
    visit_type: 'urine' | 'bowel';
    visit_count: number;
    note: string;
  };
  catheter_observation: { volume_ml: number; note: string };
  incontinence_pad_observation: Noted & { pad_condition: 'wet' | 'soiled' | 'dry' };
  stoma_bag_observation: { note: string };

  regular_medication_taken: Dose | MedicationAnswer;
  regular_medication_partially_taken: Dose;
  regular_medication_maybe_taken: Dose;
  regular_medication_not_taken: Dose | MedicationAnswer;
  regular_medication_not_observed: Dose;
  additional_medication_taken: MedicationAnswer;

  /** The symptoms are URIs of concepts. */
  covid_19_symptoms_observed: Noted & { symptoms: string[] };
  nhs_covid_19_assessment_note_added: { assessment_id: string; note: string };
  nhs_covid_19_assessment_completed: { assessment_id: string };

  concern_raised: {
    severity?: 'HIGH' | 'MEDIUM' | 'LOW';
    privacy?: 'private' | 'public';
    concern_category?: ConcernType;
    /** Only of the category "other". */
    concern_category_description?: string;
    /** What kind of accident or incident it was. */
    concern_type?:
      'slip_trip_fall' | 'lifting_handling' | 'injury' | 'behaviour' | 'health' | 'property_damage' | 'other';
    before_concern_note?: string;
    note?: string;
    after_concern_note?: string;
    actions_taken?: string;
    /** Each site is the URI of a concept. */
    body_sites?: { body_site: string; note: string }[];
    individuals_involved?: { type: 'user' | 'care_recipient'; id: string }[];
    other_individuals_involved?: string;
    /** When it happened. */
    concern_timestamp?: string;
    location_description?: string;
  };
}

/** The checks that the carer has answered; the services keep them with the check-in or check-out. */
export interface AnsweredChecks {
  skip_navigate_to_care_recipient?: boolean;
  skip_unscheduled_visit_warning?: boolean;
  skip_paired_visit_popup?: boolean;
  skip_visit_plan_selection?: boolean;
  skip_misaligned_visit_plan_warning?: boolean;
  skip_scheduled_same_day_warning?: boolean;
  skip_visit_task_validation?: boolean;
  automatic_visit_submission?: boolean;
  automatic_submission_reason?: AutomaticVisitSubmissionReason;
  visit_duration_discrepancy_reason?: string;
}

type CheckInOrOut = AnsweredChecks &
  Partial<PresenceProofs['geo'] & PresenceProofs['otp'] & PresenceProofs['qr']> & {
    presence_verification_method?: PresenceVerificationMethod[];
  };

interface ReadingFields extends Pick<
  ObservationFields,
  | 'heart_rate_observation'
  | 'blood_pressure_observation'
  | 'body_temperature_observation'
  | 'respiratory_rate_observation'
  | 'blood_oxygen_saturation_observation'
> {
  inspired_oxygen_observation: { inspired_oxygen: 'breathing_room_air' | 'patient_on_oxygen' };
  acvpu_level_of_consciousness_observation: {
    level_of_consciousness: 'alert' | 'confusion' | 'verbal' | 'pain' | 'unresponsive';
  };
}

/** The readings that the early warning score is made of. */
export type ReadingType = keyof ReadingFields;

type ScoredReadings = {
  [Type in ReadingType]?: {
    /** Absent while the reading can't be scored. */
    partial_score?: number;
    observation: RecordedEvent<Type>;
  };
};

/** What belongs to a visit. */
interface VisitFields extends ObservationFields, ReadingFields {
  check_in: CheckInOrOut;
  check_out: CheckInOrOut;
  visit_completed: { automatic_submission_reason?: AutomaticVisitSubmissionReason };
  visit_cancelled: object;

  news2_score_recorded: ScoredReadings & {
    blood_oxygen_saturation_observation?: { scale?: 'scale1' | 'scale2' };
    completed: boolean;
    /** Nothing while one of the readings can't be scored. */
    total_score: number | null;
  };
  sbard_concern_raised: {
    situation?: string;
    background?: string;
    assessment?: string;
    recommendation?: string;
    decision?: string;
  };
}

interface TaskCompletion {
  task_instance_id: string;
  task_definition_id: string;
  task_definition_description: string;
  task_schedule_note: string | null;
  /** Left out in the list of a visit. */
  task_schedule_id?: string;
}

interface TaskOutcome {
  agency_id: string;
  task_instance_id: string;
  task_schedule_id: string;
}

/** What became of tasks, which may also be recorded outside a visit. */
interface TaskFields {
  task_completed: TaskCompletion & Noted;
  task_completion_reverted: TaskCompletion;
  task_recorded_as_not_completed: TaskOutcome &
    Noted & {
      task_definition_description: string;
      task_schedule_note: string | null;
      reason: RegularTaskOutcomeReason;
    };
  task_outcome_removed: TaskOutcome;
  unplanned_task_completed: {
    agency_id: string;
    unplanned_task_instance_id: string;
    code: CodeableConcept;
    /** Absent for a task outside the care plan. */
    category?: CodeableConcept;
    note: string;
  };
  unplanned_task_outcome_removed: { agency_id: string; unplanned_task_instance_id: string };
}

interface PartnerVisitLink {
  /** In place of the `caregiver_id`. */
  user_id: string;
  care_recipient_id: string;
  orvane_visit_id: string;
  partner_visit_id: string;
}

/** What belongs to no visit, or names it in its own way. */
interface OtherFields {
  /** Takes a record back. */
  event_rejected: { caregiver_id: string; rejected_event_id: string; reason: string };
  phone_passcode_set: { caregiver_id: string };
  partner_visit_linked_to_orvane_visit: PartnerVisitLink & {
    start_at: string;
    end_at: string;
    caregiver_ids?: string[];
  };
  partner_visit_unlinked_from_orvane_visit: PartnerVisitLink;
}

/** The own fields of every kind of event that the app writes. */
export interface EventFields extends VisitFields, TaskFields, OtherFields {}

export type ObservationType = keyof ObservationFields;
export type VisitEventType = keyof VisitFields;

interface VisitIds {
  visit_id: string;
  caregiver_id: string;
  care_recipient_id: string;
}

type IdsOf<Type> = Type extends VisitEventType
  ? VisitIds
  : Type extends keyof TaskFields
    ? Omit<VisitIds, 'visit_id'> & { visit_id: string | null }
    : Partial<VisitIds>;

/** One recorded fact, as the services get it. */
export type RecordedEvent<Type extends keyof EventFields = keyof EventFields> = {
  [Kind in Type]: {
    /** A random UUID. */
    id: string;
    event_type: Kind;
    /** When it happened, ISO 8601. */
    timestamp: string;
  } & IdsOf<Kind> &
    EventFields[Kind];
}[Type];

/** Own fields of an event that a service sends: it may leave out any of them. */
export type ReceivedFields<Type extends keyof EventFields, Field extends keyof EventFields[Type]> = {
  [Name in Field]?: EventFields[Type][Name] | null;
};

/** Every own field that some kind of event has. */
export type EventFieldName = { [Type in keyof EventFields]: keyof EventFields[Type] }[keyof EventFields];
