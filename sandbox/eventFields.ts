/** The own fields of every kind of event that carers may send, and what each may hold. "?" marks what may be left out. */

type Check = (value: unknown) => boolean;
/**
 * A check sees one value and nothing else, so no rule here can make one field depend on another.
 */
type Fields = Record<string, Check>;

/**
 * An empty text passes, null does not.
 */
const text: Check = (value) => typeof value === 'string';
/**
 * Blanks alone do not count: "  " is refused.
 */
const filled: Check = (value) => typeof value === 'string' && value.trim() !== '';
/**
 * For fields that may be sent as null. A "?" in the name does not allow that: it excuses only a
 * field that is absent.
 */
const textOrNull: Check = (value) => value === null || text(value);
/**
 * Zero passes; negative numbers, NaN, Infinity and digits sent as text do not.
 */
const number: Check = (value) => typeof value === 'number' && Number.isFinite(value) && value >= 0;
const yesOrNo: Check = (value) => typeof value === 'boolean';
/**
 * Compares without converting: `oneOf(1)` takes 1 but refuses "1" and true.
 */
const oneOf =
  (...values: unknown[]): Check =>
  (value) =>
    values.includes(value);
/**
 * `typeof` also says "object" for null and for arrays, so both are ruled out by hand. What the
 * record contains is not looked at.
 */
const record: Check = (value) => typeof value === 'object' && value !== null && !Array.isArray(value);
/**
 * Entries are not checked, and an empty list passes.
 */
const list: Check = (value) => Array.isArray(value);

const note = { 'note?': text };
/**
 * The precision must be sent with the value, and as the number 1.
 */
const precise = { value_precision: oneOf(1), ...note };
const ketones = { ketones_mmol_per_litre: number, ...precise };

/**
 * Shared by the five outcomes of a regular medication. Every field may be left out, so an outcome
 * without a `reason` passes; a `reason` that is sent must not be blank.
 */
const dose = {
  'task_instance_id?': filled,
  'medication_type?': oneOf('PRN', 'SCHEDULED', 'BLISTER'),
  'dose_size?': text,
  'medical_product_id?': filled,
  'expected_dose_timestamp?': filled,
  'reason?': filled,
  'medication_failure_reason?': textOrNull,
  ...note,
};

/**
 * Used for checking in and checking out alike. Longitude and latitude take `Number.isFinite`
 * instead of `number`, because coordinates may lie below zero: -0.12 is a longitude in London.
 */
const attempt = {
  'presence_verification_method?': list,
  'geo_verified?': yesOrNo,
  'geo_timestamp?': filled,
  'geo_accuracy?': number,
  'longitude?': Number.isFinite,
  'latitude?': Number.isFinite,
  'otp_verified?': yesOrNo,
  'otp_timestamp?': filled,
  'otp_code?': text,
  'otp_not_verified_reason?': filled,
  'otp_not_verified_note?': text,
  'qr_verified?': yesOrNo,
  'qr_timestamp?': filled,
  'qr_not_verified_reason?': filled,
  'qr_not_verified_note?': text,
  'qr_invalid_code?': text,
  'skip_navigate_to_care_recipient?': yesOrNo,
  'skip_unscheduled_visit_warning?': yesOrNo,
  'skip_paired_visit_popup?': yesOrNo,
  'skip_visit_plan_selection?': yesOrNo,
  'skip_misaligned_visit_plan_warning?': yesOrNo,
  'skip_scheduled_same_day_warning?': yesOrNo,
  'skip_visit_task_validation?': yesOrNo,
  'automatic_visit_submission?': yesOrNo,
  'automatic_submission_reason?': filled,
  'visit_duration_discrepancy_reason?': text,
};

/**
 * A completion and its reversal carry the same fields, so a change here alters both events.
 */
const completion = {
  task_instance_id: filled,
  'task_definition_id?': filled,
  'task_definition_description?': text,
  'task_schedule_note?': textOrNull,
  'task_schedule_id?': filled,
  ...note,
};
/**
 * Stands alone when an outcome is removed, and is spread into the event for a task not completed,
 * which demands a `reason` as well.
 */
const outcome = { task_instance_id: filled, 'agency_id?': filled, 'task_schedule_id?': filled };

const link = { user_id: filled, orvane_visit_id: filled, partner_visit_id: filled };

/**
 * Also the list of permitted kinds: `fieldProblem` refuses an event whose type has no entry.
 * Within an entry the order decides which of several problems is reported.
 */
export const fieldsOfEvents: Record<string, Fields> = {
  general_observation: { note: text, 'media?': list },
  physical_health_observation: { note: filled },
  mental_health_observation: { note: filled },
  mood_observation: { mood: oneOf('happy', 'okay', 'sad', 'bored'), ...note },
  heart_rate_observation: { beats_per_minute: number, ...note },
  blood_pressure_observation: {
    systolic_blood_pressure_mmhg: number,
    'diastolic_blood_pressure_mmhg?': number,
    ...note,
  },
  body_temperature_observation: { temperature_degrees_celsius: number, ...precise },
  respiratory_rate_observation: { breaths_per_minute: number, ...note },
  blood_oxygen_saturation_observation: { oxygen_saturation_percent: number, ...note },
  exhaled_carbon_dioxide_observation: { co2_partial_pressure_kpa: number, ...precise },
  blood_glucose_observation: { glucose_mmol_per_litre: number, ...precise },
  blood_ketones_observation: ketones,
  urine_ketones_observation: ketones,
  blood_coagulation_time_inr_observation: { international_normalized_ratio: number, ...precise },
  weight_observation: { weight_kg: number, ...note },
  seizure_observation: {
    duration: filled,
    started_at: filled,
    'observations_pre_seizure?': text,
    'observations_during_seizure?': text,
    'observations_post_seizure?': text,
    'treatment?': text,
  },
  fluid_intake_observation: {
    observed: yesOrNo,
    consumed_volume_ml: number,
    fluid: oneOf('regular', 'caffeinated', 'alcoholic'),
    'fluid_code?': record,
    'route?': record,
    ...note,
  },
  food_intake_observation: {
    observed: yesOrNo,
    meal: oneOf('snack', 'meal'),
    'consumed_percent?': oneOf(0, 25, 50, 75, 100),
    note: text,
  },
  toilet_visit_recorded: {
    observed: yesOrNo,
    visit_type: oneOf('urine', 'bowel'),
    visit_count: number,
    note: text,
  },
  catheter_observation: { volume_ml: number, note: text },
  incontinence_pad_observation: { pad_condition: oneOf('wet', 'soiled', 'dry'), ...note },
  stoma_bag_observation: { note: text },
  regular_medication_taken: dose,
  regular_medication_partially_taken: dose,
  regular_medication_maybe_taken: dose,
  regular_medication_not_taken: dose,
  regular_medication_not_observed: dose,
  additional_medication_taken: note,
  covid_19_symptoms_observed: { symptoms: list, ...note },
  nhs_covid_19_assessment_note_added: { assessment_id: filled, note: text },
  nhs_covid_19_assessment_completed: { assessment_id: filled },
  inspired_oxygen_observation: { inspired_oxygen: oneOf('breathing_room_air', 'patient_on_oxygen') },
  acvpu_level_of_consciousness_observation: {
    level_of_consciousness: oneOf('alert', 'confusion', 'verbal', 'pain', 'unresponsive'),
  },
  concern_raised: {
    'severity?': oneOf('HIGH', 'MEDIUM', 'LOW'),
    'privacy?': oneOf('private', 'public'),
    'concern_category?': oneOf('accident', 'incident', 'skin_integrity', 'medication', 'other'),
    'concern_category_description?': text,
    'concern_type?': filled,
    'before_concern_note?': text,
    'after_concern_note?': text,
    'actions_taken?': text,
    'body_sites?': list,
    'individuals_involved?': list,
    'other_individuals_involved?': text,
    'concern_timestamp?': filled,
    'location_description?': text,
    ...note,
  },
  sbard_concern_raised: {
    'situation?': text,
    'background?': text,
    'assessment?': text,
    'recommendation?': text,
    'decision?': text,
  },
  news2_score_recorded: {
    completed: yesOrNo,
    // Null is allowed but must be sent: 3 and null pass, -1 is refused, and an event without the
    // field is reported as missing it.
    total_score: (value) => value === null || number(value),
    'respiratory_rate_observation?': record,
    'blood_oxygen_saturation_observation?': record,
    'inspired_oxygen_observation?': record,
    'heart_rate_observation?': record,
    'blood_pressure_observation?': record,
    'acvpu_level_of_consciousness_observation?': record,
    'body_temperature_observation?': record,
  },
  check_in: attempt,
  check_out: attempt,
  visit_completed: { 'automatic_submission_reason?': filled },
  visit_cancelled: {},
  task_completed: completion,
  task_completion_reverted: completion,
  task_recorded_as_not_completed: {
    ...outcome,
    'task_definition_description?': text,
    'task_schedule_note?': textOrNull,
    reason: filled,
    ...note,
  },
  task_outcome_removed: outcome,
  unplanned_task_completed: {
    agency_id: filled,
    unplanned_task_instance_id: filled,
    code: record,
    'category?': record,
    note: text,
  },
  unplanned_task_outcome_removed: { agency_id: filled, unplanned_task_instance_id: filled },
  event_rejected: { rejected_event_id: filled, reason: filled },
  phone_passcode_set: {},
  partner_visit_linked_to_orvane_visit: {
    ...link,
    start_at: filled,
    end_at: filled,
    'caregiver_ids?': list,
  },
  partner_visit_unlinked_from_orvane_visit: link,
};

/**
 * These are only exempt from the search for unknown fields. Whether they are present and valid is
 * not checked here.
 */
const ofEveryEvent = new Set([
  'id',
  'event_type',
  'timestamp',
  'caregiver_id',
  'care_recipient_id',
  'visit_id',
]);

/** Says which own field of an event is missing, wrong or unknown; nothing when all are right. */
export function fieldProblem(event: Record<string, unknown>): string | undefined {
  const fields = fieldsOfEvents[String(event.event_type)];
  if (!fields) return 'carers do not send this "event_type"';
  // Stops at the first problem, so an event with two wrong fields names one of them.
  for (const [key, isValid] of Object.entries(fields)) {
    const name = key.replace('?', '');
    const value = event[name];
    // Must come before the next line, which would report the optional field as missing. Null is
    // not undefined and goes on to the check, so a `note` of null is refused.
    if (value === undefined && key.endsWith('?')) continue;
    if (value === undefined) return `"${name}" is missing`;
    if (!isValid(value)) return `"${name}" may not be ${JSON.stringify(value)}`;
  }
  // Runs after the known fields, so a misspelt required name shows up as the missing one:
  // `weight_kgs` gives "weight_kg" is missing. A misspelt optional one is caught here: `notes`
  // matches neither `notes` nor `notes?`.
  const unknown = Object.keys(event).find(
    (name) => !ofEveryEvent.has(name) && !(name in fields) && !(`${name}?` in fields),
  );
  // With nothing unknown, `find` gave undefined, and that is handed on as "all right".
  return unknown && `"${unknown}" is no field of this event`;
}
