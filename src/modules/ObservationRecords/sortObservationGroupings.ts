import { ObservationGrouping } from '@/domain/observationGroupings';

/** The sections of a report from top to bottom. */
export const observationGroupingOrder: readonly string[] = [
  ObservationGrouping.general,
  ObservationGrouping.covid_19_symptoms,
  ObservationGrouping.nhs_covid_19_symptom_checker,
  ObservationGrouping.concern_raised,
  ObservationGrouping.medication_taken,
  ObservationGrouping.fluid_intake,
  ObservationGrouping.food_intake,
  ObservationGrouping.physical_health,
  ObservationGrouping.toilet_visit_recorded,
  ObservationGrouping.mood,
  ObservationGrouping.mental_health,
  ObservationGrouping.blood_tests,
  ObservationGrouping.urine_tests,
  ObservationGrouping.vital_signs,
  ObservationGrouping.seizures,
  ObservationGrouping.weight,
];

/** What is no section of a report comes first. */
export const sortObservationGroupings = <Grouping extends string>(
  groupings: readonly Grouping[],
): Grouping[] =>
  [...groupings].sort((a, b) => observationGroupingOrder.indexOf(a) - observationGroupingOrder.indexOf(b));
