import { EventType } from './eventTypes';
import type { ValueOf } from '@/utils/ValueOf';

/** The sections of a wellbeing report, from top to bottom. */
export const ObservationGrouping = {
  general: 'general',
  covid_19_symptoms: 'covid_19_symptoms',
  nhs_covid_19_symptom_checker: 'nhs_covid_19_symptom_checker',
  concern_raised: 'concern_raised',
  medication_taken: 'medication_taken',
  fluid_intake: 'fluid_intake',
  food_intake: 'food_intake',
  physical_health: 'physical_health',
  toilet_visit_recorded: 'toilet_visit_recorded',
  mood: 'mood',
  mental_health: 'mental_health',
  blood_tests: 'blood_tests',
  urine_tests: 'urine_tests',
  vital_signs: 'vital_signs',
  seizures: 'seizures',
  weight: 'weight',
} as const;
export type ObservationGrouping = ValueOf<typeof ObservationGrouping>;

/** The event types of each section, in the order in which a section lists them. */
export const ObservationGroupingMapping = {
  general: [EventType.general_observation, EventType.manager_observation_added],
  concern_raised: [EventType.concern_raised],
  food_intake: [EventType.food_intake_observation],
  fluid_intake: [EventType.fluid_intake_observation],
  mood: [EventType.mood_observation],
  medication_taken: [
    EventType.regular_medication_taken,
    EventType.regular_medication_not_observed,
    EventType.regular_medication_not_taken,
    EventType.regular_medication_partially_taken,
    EventType.regular_medication_maybe_taken,
    EventType.additional_medication_taken,
    EventType.no_medication_observation_received,
  ],
  toilet_visit_recorded: [
    EventType.toilet_visit_recorded,
    EventType.catheter_observation,
    EventType.incontinence_pad_observation,
    EventType.stoma_bag_observation,
  ],
  weight: [EventType.weight_observation],
  mental_health: [EventType.mental_health_observation],
  physical_health: [EventType.physical_health_observation],
  covid_19_symptoms: [EventType.covid_19_symptoms_observed],
  nhs_covid_19_symptom_checker: [
    EventType.nhs_covid_19_assessment_note_added,
    EventType.nhs_covid_19_assessment_completed,
  ],
  vital_signs: [
    EventType.heart_rate_observation,
    EventType.blood_pressure_observation,
    EventType.blood_oxygen_saturation_observation,
    EventType.respiratory_rate_observation,
    EventType.body_temperature_observation,
    EventType.exhaled_carbon_dioxide_observation,
  ],
  blood_tests: [
    EventType.blood_glucose_observation,
    EventType.blood_ketones_observation,
    EventType.blood_coagulation_time_inr_observation,
  ],
  urine_tests: [EventType.urine_ketones_observation],
  seizures: [EventType.seizure_observation],
} as const satisfies Record<ObservationGrouping, readonly EventType[]>;

export const observationGroupingOrder = Object.values(ObservationGrouping);

const groupingByEventType: ReadonlyMap<string, ObservationGrouping> = new Map(
  Object.values(ObservationGrouping).flatMap((grouping) =>
    ObservationGroupingMapping[grouping].map((eventType) => [eventType, grouping] as const),
  ),
);

export const eventTypeToObservationGrouping = (eventType: string): ObservationGrouping | undefined =>
  groupingByEventType.get(eventType);

/** What is no section of a report comes first. */
export const sortObservationGroupings = <Grouping extends string>(
  groupings: readonly Grouping[],
): Grouping[] => {
  const order: readonly string[] = observationGroupingOrder;
  return [...groupings].sort((a, b) => order.indexOf(a) - order.indexOf(b));
};
