/*
 * Returns the fields of an event for each observation type, keyed by that type, so that a test can
 * pick an entry and record it. The mapped return type makes the compiler ask for an entry as soon
 * as a type is added. The caller's note goes into the free text, which is not called `note`
 * everywhere: a seizure has it in `observations_pre_seizure`, and a completed assessment has none.
 * A search for the words must therefore look at the values and not at one field name. The dose is
 * spread into the medication kinds that carry one.
 */
import { snomedConceptUri } from '@/domain/snomed';
import type { EventFields, ObservationType, SingleDose } from '@/domain/recordedEvents';

/**
 * Shared by the decimal readings that state their precision. `as const` keeps the type at the
 * literal 1, where a plain object would widen it to number.
 */
const precise = { value_precision: 1 } as const;

/** One of each kind that a carer observes in a visit, with the same words in it. */
export const everyObservation = (
  note: string,
  dose: SingleDose,
): { [Type in ObservationType]: EventFields[Type] } => ({
  general_observation: { note },
  physical_health_observation: { note },
  mental_health_observation: { note },
  mood_observation: { mood: 'sad', note },
  heart_rate_observation: { beats_per_minute: 72, note },
  blood_pressure_observation: {
    systolic_blood_pressure_mmhg: 120,
    diastolic_blood_pressure_mmhg: 80,
    note,
  },
  body_temperature_observation: { temperature_degrees_celsius: 36.9, ...precise, note },
  respiratory_rate_observation: { breaths_per_minute: 18, note },
  blood_oxygen_saturation_observation: { oxygen_saturation_percent: 97, note },
  exhaled_carbon_dioxide_observation: { co2_partial_pressure_kpa: 5.1, ...precise, note },
  blood_glucose_observation: { glucose_mmol_per_litre: 5.5, ...precise, note },
  blood_ketones_observation: { ketones_mmol_per_litre: 0, ...precise, note },
  urine_ketones_observation: { ketones_mmol_per_litre: 0.5, ...precise, note },
  blood_coagulation_time_inr_observation: { international_normalized_ratio: 2.8, ...precise, note },
  weight_observation: { weight_kg: 72.5, note },
  seizure_observation: {
    duration: 'PT2M30S',
    started_at: '2026-05-12T09:35:00.000+01:00',
    observations_pre_seizure: note,
  },
  fluid_intake_observation: { observed: true, consumed_volume_ml: 230, fluid: 'regular', note },
  food_intake_observation: { observed: true, meal: 'meal', consumed_percent: 75, note },
  toilet_visit_recorded: { observed: false, visit_type: 'urine', visit_count: 2, note },
  catheter_observation: { volume_ml: 300, note },
  incontinence_pad_observation: { pad_condition: 'dry', note },
  stoma_bag_observation: { note },
  regular_medication_taken: { ...dose, note },
  regular_medication_not_taken: { note },
  additional_medication_taken: { note },
  regular_medication_partially_taken: { ...dose, note },
  regular_medication_maybe_taken: { ...dose, note },
  regular_medication_not_observed: { ...dose, note },
  covid_19_symptoms_observed: { symptoms: [snomedConceptUri('386661006')], note },
  nhs_covid_19_assessment_note_added: { assessment_id: 'a1', note },
  nhs_covid_19_assessment_completed: { assessment_id: 'a1' },
  concern_raised: { severity: 'HIGH', privacy: 'private', concern_category: 'medication', note },
});
